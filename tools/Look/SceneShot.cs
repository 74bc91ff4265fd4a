using System.Globalization;
using Lumo.Platform.Graphics;
using SkiaSharp;

namespace Lumo.Look;

/// <summary>A scene or a page as the player sees it, some seconds after it began; after several times, smaller beside each other.</summary>
internal static class SceneShot
{
    private const float FirstLook = 1;
    private const int Columns = 3;
    private const float SheetWidth = 1920;

    public static Picture DrawScene(string[] arguments) => Draw("scenes", arguments);
    public static Picture DrawPage(string[] arguments) => Draw("pages", arguments);

    private static Picture Draw(string folder, string[] arguments)
    {
        var times = Option(arguments, "--at") is { Length: > 0 } at ? at : [FirstLook];
        var (width, height) = Option(arguments, "--size") is [var w, var h] ? ((int)w, (int)h) : (1280, 720);
        using var stage = new Stage(width, height);
        stage.Tree.AddRoot(stage.Create($"{folder}/{arguments[0]}"));
        var pictures = new List<Picture>();
        foreach (var time in times.Order())
        {
            stage.Play(time - stage.Time);
            if (Option(arguments, "--click") is [var x, var y])
                stage.Click(x, y);
            pictures.Add(stage.Photograph());
        }
        var part = Option(arguments, "--part") is [var left, var top, var partWidth, var partHeight]
            ? SKRect.Create(left, top, partWidth, partHeight)
            : SKRect.Create(width, height);
        return pictures is [var only] && part.Width == width ? only : Join(pictures, part);
    }

    /// <summary>Beside each other, as large as there is room for.</summary>
    private static Picture Join(List<Picture> pictures, SKRect part)
    {
        var scale = SheetWidth / Math.Min(Columns, pictures.Count) / part.Width;
        int width = (int)(part.Width * scale), height = (int)(part.Height * scale);
        var sheet = new Picture(width * Math.Min(Columns, pictures.Count), height * ((pictures.Count + Columns - 1) / Columns));
        sheet.Paint(canvas =>
        {
            for (var i = 0; i < pictures.Count; i++)
            {
                using var image = SKImage.FromPixelCopy(Picture.Format(pictures[i].Width, pictures[i].Height), pictures[i].Pixels);
                var (left, top) = (i % Columns * width, i / Columns * height);
                canvas.DrawImage(image, part, new SKRect(left, top, left + width, top + height), new SKSamplingOptions(SKFilterMode.Linear, SKMipmapMode.Linear));
            }
        });
        return sheet;
    }

    private static float[] Option(string[] arguments, string name) =>
    [
        .. arguments.SkipWhile(a => a != name).Skip(1).TakeWhile(a => !a.StartsWith("--", StringComparison.Ordinal))
            .Select(a => float.Parse(a, CultureInfo.InvariantCulture)),
    ];
}
