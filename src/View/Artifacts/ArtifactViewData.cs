using Lumo.Platform.Graphics;

namespace Lumo.View.Artifacts;

/// <param name="sprite">Null for an empty slot.</param>
public readonly record struct ArtifactViewData(Sprite? sprite);
