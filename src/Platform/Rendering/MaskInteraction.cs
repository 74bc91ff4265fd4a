namespace Lumo.Platform.Rendering;

/// <summary>What the masks of its group do to a renderer.</summary>
public enum MaskInteraction
{
    None,
    VisibleInsideMask,
    VisibleOutsideMask,
}
