namespace Lumo.Platform.Text;

/// <summary>A line round characters, which keeps them readable on any ground.</summary>
public readonly record struct TextOutline(Color Color, float Width);
