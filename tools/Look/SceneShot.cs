using System.Globalization;
using Lumo.Platform.Graphics;
using Lumo.Platform.Rendering;
using Lumo.Platform.Scenes;
using Lumo.Platform.Widgets;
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

    /// <summary>A piece of the interface by itself, over the garden.</summary>
    private static SceneObject MakePage(Stage stage, string name)
    {
        var page = new SceneObject("page");
        new SceneObject("camera", page) { LocalPosition = new(7, 3, -10) }.Add(new Camera());
        stage.Create("areas/garden").SetParent(page, false);
        var piece = stage.Create(name);
        if (piece.Get<Canvas>() is not null)
            piece.SetParent(page, false);
        else
        {
            var screen = new SceneObject("screen", page);
            screen.Add(new Canvas());
            piece.SetParent(screen, false);
        }
        piece.Active = true;
        return page;
    }

    private static Picture Draw(string folder, string[] arguments)
    {
        var times = Option(arguments, "--at") is { Length: > 0 } at ? at : [FirstLook];
        var (width, height) = Option(arguments, "--size") is [var w, var h] ? ((int)w, (int)h) : (1280, 720);
        if (arguments.Contains("--english"))
            View.Translation.Translations.Provider = new English();
        using var stage = new Stage(width, height);
        var root = folder == "pages" && stage.Templates.Names.Contains($"ui/{arguments[0]}") ? MakePage(stage, $"ui/{arguments[0]}") : stage.Create($"{folder}/{arguments[0]}");
        stage.Tree.AddRoot(root);
        Samples.Samples.Fill(stage, root);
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
    public static Picture Join(List<Picture> pictures, SKRect part)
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

    public static float[] Option(string[] arguments, string name) =>
    [
        .. arguments.SkipWhile(a => a != name).Skip(1).TakeWhile(a => !a.StartsWith("--", StringComparison.Ordinal))
            .Select(a => float.Parse(a, CultureInfo.InvariantCulture)),
    ];
}
