using SkiaSharp;

namespace Lumo.Platform.Art;

/// <summary>Whose eye it is: the colours of white, its shade and the lid, the size of the pupil and where it usually looks.</summary>
public readonly record struct EyeKind(string White, string Under, string Lid, float Pupil, SKPoint Look);
