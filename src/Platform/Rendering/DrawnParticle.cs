namespace Lumo.Platform.Rendering;

/// <summary>A particle as it is drawn: where, turned by how many degrees, how large, in which colour, and which picture of the sheet.</summary>
public readonly record struct DrawnParticle(Vector2 Position, float Angle, Vector2 Size, Color Color, int Picture);
