/*
 * Puts pictures together on one sheet, row by row, and reads the numbers behind an option of the
 * command line. Join cuts the same part out of each picture and needs at least one picture.
 */
using System.Globalization;
using Lumo.Platform.Graphics;
using SkiaSharp;

namespace Lumo.Look;

/// <summary>Several moments beside each other.</summary>
internal static class Film
{
    private const int COLUMNS = 3;
    private const float SHEET_WIDTH = 1920;

    /// <summary>As large as there is room for.</summary>
    public static Picture Join(List<Picture> pictures, SKRect part)
    {
        // Four parts of 1280 by 720 get the scale 1920 / 3 / 1280 = 0.5 and so cells of 640 by
        // 360; two get 0.75.
        var scale = SHEET_WIDTH / Math.Min(COLUMNS, pictures.Count) / part.Width;
        int width = (int)(part.Width * scale), height = (int)(part.Height * scale);
        // Rows are rounded up: four pictures give (4 + 2) / 3 = 2.
        var sheet = new Picture(width * Math.Min(COLUMNS, pictures.Count), height * ((pictures.Count + COLUMNS - 1) / COLUMNS));
        sheet.Paint(canvas =>
        {
            for (var i = 0; i < pictures.Count; i++)
            {
                using var image = SKImage.FromPixelCopy(Picture.Format(pictures[i].Width, pictures[i].Height), pictures[i].Pixels);
                var (left, top) = (i % COLUMNS * width, i / COLUMNS * height);
                canvas.DrawImage(image, part, new SKRect(left, top, left + width, top + height),
                    new SKSamplingOptions(SKFilterMode.Linear, SKMipmapMode.Linear));
            }
        });
        return sheet;
    }

    /// <summary>The numbers that follow an option.</summary>
    public static float[] Option(string[] arguments, string name) =>
    [
        .. arguments.SkipWhile(a => a != name).Skip(1).TakeWhile(a => !a.StartsWith("--", StringComparison.Ordinal))
            .Select(a => float.Parse(a, CultureInfo.InvariantCulture)),
    ];
}
