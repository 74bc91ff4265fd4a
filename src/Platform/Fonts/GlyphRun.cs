using System.Text;

namespace Lumo.Platform.Fonts;

/// <summary>Characters of one look in a row, measured and ready to be drawn.</summary>
public sealed class GlyphRun
{
    private readonly List<(Glyph Glyph, float X)> glyphs = [];

    /// <summary>Places the characters one after the other; spacing is added between them.</summary>
    public GlyphRun(Font font, ReadOnlySpan<char> text, float size, bool bold = false, float spacing = 0)
    {
        (Font, Size, Bold) = (font, size, bold);
        foreach (var rune in text.EnumerateRunes())
        {
            var glyph = font.Find(rune.Value);
            if (!Rune.IsControl(rune))
                glyphs.Add((glyph, Width));
            Width += font.GetAdvance(glyph, size, bold) + spacing;
        }
        if (glyphs.Count > 0)
            Width -= spacing;
    }

    public Font Font { get; }
    public float Size { get; }
    public bool Bold { get; }
    public float Width { get; private set; }

    /// <summary>The characters, each with the place of its pen on the base line.</summary>
    public IReadOnlyList<(Glyph Glyph, float X)> Glyphs => glyphs;
}
