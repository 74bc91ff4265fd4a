using System.Xml.Linq;
using SkiaSharp;

namespace Lumo.Platform.Art;

// What is left of a thing after it was hit often.
internal sealed partial class DrawingPainter
{
    /// <summary>Marks what is painted with cracks or dents, stretched to its size, and bites pieces out of it.</summary>
    public void Wear(SKRect box, XElement stage)
    {
        var area = Bounds;
        canvas.Save();
        canvas.Concat(SKMatrix.CreateTranslation(area.Left, area.Top).PreConcat(SKMatrix.CreateScale(area.Width / box.Width, area.Height / box.Height))
            .PreConcat(SKMatrix.CreateTranslation(-box.Left, -box.Top)));
        var bites = stage.Elements().Where(e => e.Attribute("class")?.Value == "bite").ToList();
        using (var onlyOnIt = new SKPaint { BlendMode = SKBlendMode.SrcATop })
        {
            canvas.SaveLayer(onlyOnIt);
            Children(stage.Elements().Except(bites));
            canvas.Restore();
        }
        foreach (var bite in bites)
            Bite(Shape(bite));
        canvas.Restore();
        Bounds = area;
    }

    private void Bite(SKPath shape)
    {
        using var edge = new SKPaint
        {
            Color = style.Ink, IsAntialias = true, BlendMode = SKBlendMode.SrcATop,
            Style = SKPaintStyle.StrokeAndFill, StrokeWidth = 2 * style.LineMost, StrokeJoin = SKStrokeJoin.Round,
        };
        using var hole = new SKPaint { IsAntialias = true, BlendMode = SKBlendMode.DstOut };
        canvas.DrawPath(shape, edge);
        canvas.DrawPath(shape, hole);
    }
}
