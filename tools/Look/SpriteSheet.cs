using Lumo.Platform.Art;
using Lumo.Platform.Documents;
using Lumo.Platform.Graphics;
using SkiaSharp;

namespace Lumo.Look;

/// <summary>Drawings on the lawn: large, with a cross on the joint, and beside it as a player sees them.</summary>
internal static class SpriteSheet
{
    private const float LARGE = 4;
    private const float AS_PLAYED = 1.2f;
    private const int GAP = 12;
    private const int MOST_WIDTH = 1600;

    public static Picture Draw(string[] arguments)
    {
        var art = Content.Art;
        var names = art.Names();
        var wanted = arguments[0].Split(',')
            .SelectMany(asked => names.Contains(asked) ? [asked] : names.Where(n => n.StartsWith(asked + "/", StringComparison.Ordinal))).ToList();
        if (wanted.Count == 0)
            throw new DocumentException(art.FileOf(arguments[0]), "no such drawing or folder");
        // A whole folder at a size that shows it on one page.
        var large = wanted.Count == 1 ? LARGE : wanted.Count < 12 ? 3 : 2;
        // Scenery is large enough.
        if (Drawing.Render(art, wanted[0], 0.25f)[0].Picture.Width * 4 * large > MOST_WIDTH)
            large = 0.6f;
        var cells = wanted.SelectMany(name => Drawing.Render(art, name, large).Zip(Drawing.Render(art, name, Math.Min(large, AS_PLAYED)))).ToList();

        var places = new List<SKPointI>();
        int x = GAP, y = GAP, row = 0, width = 0;
        foreach (var (big, small) in cells)
        {
            var w = big.Picture.Width + small.Picture.Width + GAP;
            if (x > GAP && x + w > MOST_WIDTH)
                (x, y, row) = (GAP, y + row + GAP, 0);
            places.Add(new(x, y));
            (x, row) = (x + w + GAP, Math.Max(row, big.Picture.Height));
            width = Math.Max(width, x);
        }

        var sheet = new Picture(width, y + row + GAP);
        sheet.Paint(canvas =>
        {
            canvas.Clear(art.Style.Color("grass"));
            for (var i = 0; i < cells.Count; i++)
            {
                var (big, small) = cells[i];
                Put(canvas, big, places[i]);
                Cross(canvas, places[i].X + big.Joint.X, places[i].Y + big.Joint.Y);
                Put(canvas, small, new(places[i].X + big.Picture.Width + GAP, places[i].Y + big.Picture.Height - small.Picture.Height));
            }
        });
        return sheet;
    }

    private static void Put(SKCanvas canvas, DrawnPicture drawn, SKPointI at)
    {
        using var image = SKImage.FromPixelCopy(Picture.Format(drawn.Picture.Width, drawn.Picture.Height), drawn.Picture.Pixels);
        canvas.DrawImage(image, at.X, at.Y, SKSamplingOptions.Default);
    }

    private static void Cross(SKCanvas canvas, float x, float y)
    {
        using var paint = new SKPaint { Color = SKColors.Magenta, StrokeWidth = 1 };
        canvas.DrawLine(x - 6, y, x + 6, y, paint);
        canvas.DrawLine(x, y - 6, x, y + 6, paint);
    }
}
