using System.Text;
using Lumo.Platform.Fonts;
using Lumo.Platform.Graphics;
using Lumo.Platform.Rendering;

namespace Lumo.Platform.Widgets;

/// <summary>Plain words in one colour, a line of the box for each line of text.</summary>
public sealed class Label : Graphic, ILayoutContent
{
    private static readonly Lazy<Font> titleFont = new(SystemFonts.LoadTitle);

    private readonly List<GlyphRun> lines = [];
    private string text = "";
    private float fontSize = 22;

    public Label()
    {
        Color = new(0.141f, 0.071f, 0.247f);
        IsTarget = false;
    }

    public string Text
    {
        get => text;
        set
        {
            text = value;
            lines.Clear();
        }
    }

    public float FontSize
    {
        get => fontSize;
        set
        {
            fontSize = value;
            lines.Clear();
        }
    }

    public Alignment Alignment { get; set; } = Alignment.Center;

    /// <summary>Width of the ink round the characters; 0 for none.</summary>
    public float Outline { get; set; }

    public Color OutlineColor { get; set; } = new(0.141f, 0.071f, 0.247f);

    protected override float Reach => fontSize;

    public LayoutSize Measure(Box box, int axis)
    {
        var length = axis == 0 ? Lines.Max(l => l.Width) : Lines.Count * titleFont.Value.GetMetrics(fontSize).LineHeight;
        return new(length, length);
    }

    public override void Draw(RenderContext context)
    {
        var area = Box.Area;
        var metrics = titleFont.Value.GetMetrics(fontSize);
        float across = (int)Alignment % 3 / 2f, down = (int)Alignment / 3 / 2f;
        var place = Object.WorldMatrix;
        var density = context.View.Density * new Vector2(place.M11, place.M12).Magnitude;
        var top = area.YMax - (area.Height - Lines.Count * metrics.LineHeight) * down;
        for (var i = 0; i < Lines.Count; i++)
        {
            var run = Lines[i];
            var from = Matrix3x2.CreateTranslation(area.X + (area.Width - run.Width) * across, top - i * metrics.LineHeight - metrics.Ascent) * place;
            if (Outline > 0)
                context.Glyphs.Draw(context.Batch, run, from, StyleOf(OutlineColor), density, Outline);
            context.Glyphs.Draw(context.Batch, run, from, WidgetStyle, density);
        }
    }

    private List<GlyphRun> Lines
    {
        get
        {
            if (lines.Count == 0)
            {
                foreach (var line in text.Split('\n'))
                    lines.Add(new(titleFont.Value, line, fontSize));
            }
            return lines;
        }
    }
}
