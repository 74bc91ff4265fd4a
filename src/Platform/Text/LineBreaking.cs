namespace Lumo.Platform.Text;

/// <summary>Where a line may end: after spaces, and beside Chinese characters and pictures, but never before what closes or after what opens.</summary>
internal static class LineBreaking
{
    private const string CLOSING = "，。、；：？！）》〉」』】〕〗｝］”’％‰°℃…—～·・,.;:?!)]}%»";
    private const string OPENING = "（《〈「『【〔〖｛［“‘＄￥([{$#«";

    /// <summary>Whether a line may end between two neighbours.</summary>
    public static bool IsAllowed(in TextPiece before, in TextPiece after)
    {
        if (IsBlank(after) || Closes(after) || Opens(before))
            return false;
        // The room round a picture belongs to its link.
        if (before.Style.Link >= 0 && before.Style.Link == after.Style.Link && (before.Kind == PieceKind.Space || after.Kind == PieceKind.Space))
            return false;
        if (IsBlank(before) || before.Kind == PieceKind.Space)
            return true;
        if (after.Kind == PieceKind.Space)
            return after.Style.Link >= 0;
        if (before.CodePoint is 0xA0 || after.CodePoint is 0xA0)
            return false;
        return IsWide(before) || IsWide(after) || (before.CodePoint == '-' && IsLetter(after.CodePoint));
    }

    /// <summary>A space that may hang over the end of a line.</summary>
    public static bool IsBlank(in TextPiece piece) => piece is { Kind: PieceKind.Character, CodePoint: ' ' or '\t' or 0x3000 or 0x200B };

    /// <summary>A letter that is not as wide as a Chinese character.</summary>
    public static bool IsAlphabetic(int codePoint) => codePoint < 0x2E80 && IsLetter(codePoint);

    // Chinese characters with their punctuation, kana, hangul, and signs outside the first plane.
    private static bool IsWide(in TextPiece piece) => piece.Kind == PieceKind.Sprite
        || piece.CodePoint is (>= 0x2E80 and <= 0xA4CF) or (>= 0xAC00 and <= 0xD7AF) or (>= 0xF900 and <= 0xFAFF) or (>= 0xFE30 and <= 0xFE4F)
            or (>= 0xFF00 and <= 0xFFEF) or >= 0x1F000 or '…' or '—';

    private static bool Closes(in TextPiece piece) => piece.Kind == PieceKind.Character && piece.CodePoint < 0x10000 && CLOSING.Contains((char)piece.CodePoint);
    private static bool Opens(in TextPiece piece) => piece.Kind == PieceKind.Character && piece.CodePoint < 0x10000 && OPENING.Contains((char)piece.CodePoint);
    private static bool IsLetter(int codePoint) => codePoint < 0x10000 && char.IsLetter((char)codePoint);
}
