using Lumo.Platform.Graphics;

namespace Lumo.Platform.Art;

/// <summary>
/// One finished picture of a drawing: its pixels, where its joint lies in them (from the upper left), and in scene pixels
/// the margins that keep their size when it is stretched: left, bottom, right, top.
/// </summary>
public sealed record DrawnPicture(string Name, int Index, Picture Picture, Vector2 Joint, Vector4 Border);
