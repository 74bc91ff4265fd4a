using SkiaSharp;

namespace Lumo.Platform.Art;

/// <summary>
/// What an eye says: how far its lid is down, how the brow tilts inward, how large eye and pupil are, how far the cheek is up, and where it looks.
/// </summary>
public readonly record struct Mood(float Lid, float Tilt, float Size, float Pupil, float Low, SKPoint Look);
