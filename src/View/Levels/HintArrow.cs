/*
 * Keeps an arrow at a fixed offset from a target, placed by SetTarget and then moved in each late
 * frame while updatesPosition is true.
 */
using Lumo.Platform.Scenes;

namespace Lumo.View.Levels;

/// <summary>Points the player at something, and follows it.</summary>
public sealed class HintArrow : Component
{
    private static readonly Vector3 nowhere = new(-1000, -1000, 0);

    public bool updatesPosition = true;

    private SceneObject? targetTransform;
    private Vector2 targetOffset;

    public void SetVisible(bool visible) => Object.Active = visible;

    /// <param name="angle">In degrees; 0 points up.</param>
    public void SetTarget(SceneObject target, float offsetX, float offsetY, float angle)
    {
        (targetTransform, targetOffset) = (target, new(offsetX, offsetY));
        Object.LocalAngles = new(0, 0, angle);
        // Moves at once, so the arrow need not wait at its old place for the next late frame.
        UpdatePosition();
    }

    /// <summary>
    /// Without a living target the arrow goes to nowhere instead of staying over its last spot.
    /// </summary>
    public void UpdatePosition() => Object.Position = targetTransform.Exists()
        ? new(targetTransform.Position.XY + targetOffset, Object.Position.Z)
        : nowhere;

    protected override void OnLateFrame(float deltaTime)
    {
        if (updatesPosition)
            UpdatePosition();
    }
}
