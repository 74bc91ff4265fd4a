namespace Lumo.View.Tooltips;

/// <summary>Where a tooltip stands.</summary>
public interface ITooltipAnchor
{
    Vector3 Position { get; }
    bool IsDisabled { get; }

    /// <summary>The point of the tooltip that lies on the position, in shares of its size.</summary>
    Vector2 Pivot { get; }
}
