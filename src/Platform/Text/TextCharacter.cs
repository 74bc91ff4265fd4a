namespace Lumo.Platform.Text;

/// <summary>
/// A character of a set text, or a line's end, room or a picture: its place in the source, its line, and its box from the line's
/// foot to its head. It is not shown where its box had no room for it.
/// </summary>
public readonly record struct TextCharacter(int Index, int Length, int Line, Rect Box, bool IsShown);
