namespace Lumo.Platform.Fonts;

/// <summary>A character's shape: which face of a font has it, and its number there.</summary>
public readonly record struct Glyph(byte Face, ushort Number);
