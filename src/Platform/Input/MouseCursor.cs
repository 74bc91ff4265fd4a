using Lumo.Platform.Graphics;

namespace Lumo.Platform.Input;

/// <summary>A picture in place of the system's arrow, and the pixel that points, counted from its upper left.</summary>
public sealed record MouseCursor(Picture Picture, Vector2Int HotSpot);
