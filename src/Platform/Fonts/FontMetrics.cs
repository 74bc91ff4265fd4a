namespace Lumo.Platform.Fonts;

/// <summary>How a font sits on its line: reach above and below the base line, and the distance from line to line.</summary>
public readonly record struct FontMetrics(float Ascent, float Descent, float LineHeight);
