using Lumo.Platform.Fonts;

namespace Lumo.Platform.Text;

/// <summary>A text that has been read and measured, and can be set into boxes.</summary>
public sealed partial class MeasuredText
{
    private const int ELLIPSIS = '…';
    // Rounding must not break a line that was given its own width.
    private const float SLACK = 0.01f;

    private readonly TextPiece[] pieces;
    private float lastWidth = float.NaN;
    private float lastHeight;

    public MeasuredText(string text, TextFormat format)
    {
        (Source, Format) = (text, format);
        (pieces, Links) = TextMarkup.Read(text, format.IsRich);
        var metrics = format.Font.GetMetrics(1);
        for (var i = 0; i < pieces.Length; i++)
            pieces[i] = Measure(pieces[i], metrics, IsApostrophe(i) ? '\'' : pieces[i].CodePoint);
    }

    public string Source { get; }
    public TextFormat Format { get; }
    public IReadOnlyList<TextLink> Links { get; }

    /// <summary>Characters, ends of lines and pictures together.</summary>
    public int Count => pieces.Length;

    internal ReadOnlySpan<TextPiece> Pieces => pieces;

    /// <summary>The width that it takes with no other lines than its own.</summary>
    public float GetWidth()
    {
        float widest = 0, width = 0, blank = 0;
        foreach (ref readonly var piece in pieces.AsSpan())
        {
            if (piece.Kind == PieceKind.NewLine)
                (width, blank) = (0, 0);
            else
            {
                width += piece.GetAdvance(Format.Size);
                blank = LineBreaking.IsBlank(piece) ? blank + piece.GetAdvance(Format.Size) : 0;
                widest = Math.Max(widest, width - blank);
            }
        }
        return widest;
    }

    /// <summary>The height that it takes in lines of a width.</summary>
    public float GetHeight(float width = float.PositiveInfinity)
    {
        // Layouts ask in each frame.
        if (width != lastWidth)
            (lastWidth, lastHeight) = (width, GetHeight(Break(Format.Size, width, out _).Count, Format.Size));
        return lastHeight;
    }

    /// <summary>How far the pen has moved after so many characters written in one line.</summary>
    public float GetPrefixWidth(int count)
    {
        var width = 0f;
        foreach (ref readonly var piece in pieces.AsSpan(0, Math.Clamp(count, 0, pieces.Length)))
            width += piece.GetAdvance(Format.Size);
        return width;
    }

    // Chinese fonts give it a whole cell, as a quotation mark. Between the letters of an alphabet it is none.
    private bool IsApostrophe(int i) => pieces[i].CodePoint == '’' && i > 0 && i < pieces.Length - 1
        && LineBreaking.IsAlphabetic(pieces[i - 1].CodePoint) && LineBreaking.IsAlphabetic(pieces[i + 1].CodePoint);

    private TextPiece Measure(in TextPiece piece, FontMetrics metrics, int shown)
    {
        switch (piece.Kind)
        {
            case PieceKind.Character:
                var glyph = Format.Font.Find(shown);
                var advance = piece.CodePoint == 0x200B ? 0 : Format.Font.GetAdvance(glyph, 1, piece.Style.IsBold || Format.IsBold);
                return piece with { Glyph = glyph, Advance = advance, Extra = Format.LetterSpacing };
            case PieceKind.Sprite when piece.Sprite is { TakesPlace: true } sprite:
                return piece with { Advance = sprite.Aspect * (metrics.Ascent + metrics.Descent), Extra = Format.LetterSpacing };
            default:
                return piece;
        }
    }

    private float GetHeight(int lines, float size)
    {
        var metrics = Format.Font.GetMetrics(size);
        return metrics.Ascent + metrics.Descent + (lines - 1) * metrics.LineHeight * Format.LineSpacing;
    }
}
