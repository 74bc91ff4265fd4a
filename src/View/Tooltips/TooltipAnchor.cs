using Lumo.Platform.Scenes;

namespace Lumo.View.Tooltips;

/// <summary>Marks the place where the tooltips of something stand.</summary>
public sealed class TooltipAnchor : Component, ITooltipAnchor
{
    public bool disabled;
    public Vector2 pivot = new(0.5f, 0.5f);

    public Vector3 Position => Object.Position;
    public bool IsDisabled => disabled || !IsActiveAndEnabled;
    public Vector2 Pivot => pivot;
}
