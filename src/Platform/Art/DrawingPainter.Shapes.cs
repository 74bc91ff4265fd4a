/*
 * Turns the geometry of an element into a Skia path, and its transform text into one matrix. Shape
 * reads no class, colour or transform; the painter deals with those. What cannot be read ends in a
 * FormatException, which Children turns into an error that names the element.
 */
using System.Text.RegularExpressions;
using System.Xml.Linq;
using SkiaSharp;

namespace Lumo.Platform.Art;

internal sealed partial class DrawingPainter
{
    [GeneratedRegex(@"(\w+)\s*\(([^)]*)\)")]
    private static partial Regex TransformStep { get; }

    /// <summary>
    /// The path is new at each call. Missing measures count as 0, so a circle without cx and cy
    /// lies round the origin.
    /// </summary>
    private static SKPath Shape(XElement e)
    {
        switch (e.Name.LocalName)
        {
            case "path":
                return SKPath.ParseSvgPathData(e.Attribute("d")?.Value ?? "") ?? throw new FormatException("'d' is not a path");
            case "circle":
                return Circle(Number(e, "cx"), Number(e, "cy"), Number(e, "r"));
            case "ellipse":
                return Ellipse(Number(e, "cx"), Number(e, "cy"), Number(e, "rx"), Number(e, "ry"));
            case "rect":
                var box = SKRect.Create(Number(e, "x"), Number(e, "y"), Number(e, "width"), Number(e, "height"));
                using (var rect = new SKPathBuilder())
                {
                    // With rx alone the corners are round, as ry then takes the same value.
                    rect.AddRoundRect(new(box, Number(e, "rx"), Number(e, "ry", Number(e, "rx"))));
                    return rect.Detach();
                }
            default:
                throw new FormatException("only path, circle, ellipse and rect are shapes");
        }
    }

    private static SKPath Circle(float x, float y, float radius) => Ellipse(x, y, radius, radius);

    private static SKPath Ellipse(float x, float y, float rx, float ry)
    {
        using var path = new SKPathBuilder();
        path.AddOval(new(x - rx, y - ry, x + rx, y + ry));
        return path.Detach();
    }

    private static SKMatrix Transform(string text)
    {
        var matrix = SKMatrix.Identity;
        foreach (Match step in TransformStep.Matches(text))
        {
            var n = Measures.Read(step.Groups[2].Value);
            // Each step goes in front of the points before the earlier ones do, as in SVG:
            // "translate(10 0) scale(2)" takes x = 3 to 6, then to 16. The six numbers of "matrix"
            // come column by column, while SKMatrix wants them row by row, hence their order
            // below.
            matrix = matrix.PreConcat((step.Groups[1].Value, n.Length) switch
            {
                ("translate", 1) => SKMatrix.CreateTranslation(n[0], 0),
                ("translate", 2) => SKMatrix.CreateTranslation(n[0], n[1]),
                ("scale", 1) => SKMatrix.CreateScale(n[0], n[0]),
                ("scale", 2) => SKMatrix.CreateScale(n[0], n[1]),
                ("rotate", 1) => SKMatrix.CreateRotationDegrees(n[0]),
                ("rotate", 3) => SKMatrix.CreateRotationDegrees(n[0], n[1], n[2]),
                ("matrix", 6) => new(n[0], n[2], n[4], n[1], n[3], n[5], 0, 0, 1),
                _ => throw new FormatException($"'{step.Value}' is no transform"),
            });
        }
        return matrix;
    }
}
