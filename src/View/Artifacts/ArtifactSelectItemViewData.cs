using Lumo.Platform.Graphics;

namespace Lumo.View.Artifacts;

/// <summary>An artifact to choose.</summary>
/// <param name="selected">It lies in a slot already.</param>
public readonly record struct ArtifactSelectItemViewData(bool empty, Sprite? icon, bool selected, bool disabled)
{
    public static readonly ArtifactSelectItemViewData Empty = new() { empty = true };
}
