using Lumo.Platform.Fonts;
using Lumo.Platform.Graphics;
using Lumo.Platform.Rendering;
using Lumo.Platform.Text;

namespace Lumo.Platform.Widgets;

/// <summary>Words in a box. Tags in them colour, embolden, underline and link them, and put pictures between them.</summary>
public sealed class Label : Graphic, ILayoutContent
{
    private static readonly Color ink = new(0.141f, 0.071f, 0.247f);

    private TextFormat? format;
    private MeasuredText? measured;
    private TextLayout? layout;
    private string text = "";
    private Font? font;
    private float fontSize = 22;
    private float leastSize;
    private bool isBold;
    private bool isRich = true;
    private bool isWrapped;
    private TextOverflow overflow;
    private float letterSpacing;
    private float lineSpacing = 1;
    private Alignment alignment = Alignment.Center;

    public Label()
    {
        Color = ink;
        IsTarget = false;
        Fading = 0.5f;
    }

    public string Text
    {
        get => text;
        set
        {
            if (text == value)
                return;
            text = value;
            (measured, layout) = (null, null);
        }
    }

    /// <summary>The lively one for titles and buttons, "body" for what is read at length.</summary>
    public Font Font { get => font ?? SystemFonts.Title; set => Reset(ref font, value); }

    public float FontSize { get => fontSize; set => Reset(ref fontSize, value); }

    /// <summary>The size that it may shrink to where its box is too small; 0 where it keeps its size.</summary>
    public float LeastSize { get => leastSize; set => Reset(ref leastSize, value); }

    public bool IsBold { get => isBold; set => Reset(ref isBold, value); }

    /// <summary>Whether tags count; without, they are written as they stand.</summary>
    public bool IsRich { get => isRich; set => Reset(ref isRich, value); }

    /// <summary>Whether lines break at the edge of the box.</summary>
    public bool IsWrapped { get => isWrapped; set => Reset(ref isWrapped, value); }

    public TextOverflow Overflow { get => overflow; set => Reset(ref overflow, value); }
    public float LetterSpacing { get => letterSpacing; set => Reset(ref letterSpacing, value); }
    public float LineSpacing { get => lineSpacing; set => Reset(ref lineSpacing, value); }
    public Alignment Alignment { get => alignment; set => Reset(ref alignment, value); }

    /// <summary>Width of the line round the characters; 0 for none.</summary>
    public float Outline { get; set; }

    public Color OutlineColor { get; set; } = ink;

    /// <summary>How many characters are written yet, for text that appears bit by bit.</summary>
    public int ShownCharacters { get; set; } = int.MaxValue;

    /// <summary>The text as it was read and measured: its width, and that of its first characters.</summary>
    public MeasuredText Measured => measured ??= new(text, Format);

    /// <summary>Where each character and link lies, in the space of its object.</summary>
    public TextLayout Layout
    {
        get
        {
            if (layout is null || layout.Box != Box.Area)
                layout = Measured.Arrange(Box.Area);
            return layout;
        }
    }

    protected override float Reach => fontSize;

    /// <summary>The link that is shown at a place on the screen, or null.</summary>
    public TextLink? FindLink(Vector2 pixel) =>
        Box.Canvas is { } canvas ? Layout.FindLink(Object.ToLocal(new(canvas.ScreenToScene(pixel), Object.Depth)).XY) : null;

    public LayoutSize Measure(Box box, int axis)
    {
        if (axis == 1)
        {
            var height = Measured.GetHeight(isWrapped ? box.Width : float.PositiveInfinity);
            return new(height, height);
        }
        var width = Measured.GetWidth();
        return new(isWrapped ? 0 : width, width);
    }

    public override void Draw(RenderContext context)
    {
        var place = Object.WorldMatrix;
        var density = context.View.Density * new Vector2(place.M11, place.M12).Magnitude;
        Layout.Draw(context.Batch, context.Glyphs, place, WidgetStyle, Shade(Tint), density, ShownCharacters, Outline > 0 ? new(OutlineColor, Outline) : null);
    }

    private TextFormat Format => format ??= new(Font, fontSize)
    {
        MinSize = leastSize, IsBold = isBold, IsRich = isRich, IsWrapped = isWrapped, Overflow = overflow,
        LetterSpacing = letterSpacing, LineSpacing = lineSpacing,
        Horizontal = (HorizontalAlignment)((int)alignment % 3), Vertical = (VerticalAlignment)((int)alignment / 3),
    };

    private void Reset<T>(ref T field, T value)
    {
        if (EqualityComparer<T>.Default.Equals(field, value))
            return;
        field = value;
        (format, measured, layout) = (null, null, null);
    }
}
