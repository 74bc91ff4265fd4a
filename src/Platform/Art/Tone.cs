using SkiaSharp;

namespace Lumo.Platform.Art;

/// <summary>One colour of the palette: as it is in the light, in the shade, and where it shines.</summary>
public readonly record struct Tone(SKColor Base, SKColor Shade, SKColor Shine);
