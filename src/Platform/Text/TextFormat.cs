using Lumo.Platform.Fonts;

namespace Lumo.Platform.Text;

/// <summary>How a text is set. Lengths are in the units of the box that it is set in.</summary>
public sealed record TextFormat(Font Font, float Size)
{
    /// <summary>The size that text may shrink to so that its box holds it; 0 where it keeps its size.</summary>
    public float MinSize { get; init; }

    public bool IsBold { get; init; }

    /// <summary>Whether tags such as &lt;color=red&gt; count; otherwise they are written as they stand.</summary>
    public bool IsRich { get; init; } = true;

    /// <summary>Whether lines break at the edge of the box.</summary>
    public bool IsWrapped { get; init; } = true;

    public TextOverflow Overflow { get; init; }
    public HorizontalAlignment Horizontal { get; init; }
    public VerticalAlignment Vertical { get; init; }

    /// <summary>Room added after each character.</summary>
    public float LetterSpacing { get; init; }

    /// <summary>The distance of lines, as a multiple of the font's own.</summary>
    public float LineSpacing { get; init; } = 1;
}
