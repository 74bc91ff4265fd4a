using Lumo.Platform.Fonts;

namespace Lumo.Platform.Text;

internal enum PieceKind : byte
{
    Character,
    NewLine,
    Space,
    Sprite,
}

/// <summary>
/// What a text is made of: a character, a line's end, room, or a picture. It keeps its place in the source. Advance is for size 1,
/// and Extra is what does not grow with the size.
/// </summary>
internal readonly record struct TextPiece(PieceKind Kind, int Index, int Length, int CodePoint, TextStyle Style)
{
    public InlineSprite? Sprite { get; init; }
    public Glyph Glyph { get; init; }
    public float Advance { get; init; }
    public float Extra { get; init; }

    public float GetAdvance(float size) => Advance * size + Extra;
}
