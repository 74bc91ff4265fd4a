/*
 * Searches the fixed box of the whole level; the optional filter runs before the base checks, so
 * it also sees dead or invisible candidates.
 */
namespace Lumo.Vanilla.Detections;

/// <summary>Everybody in the level.</summary>
public class LawnDetector : Detector
{
    public Func<DetectionParams, IEntityCollider, bool>? colliderFilter;

    protected override Bounds GetDetectionBounds(Entity self) => wholeLevel;

    protected override bool ValidateCollider(DetectionParams param, IEntityCollider collider) =>
        colliderFilter?.Invoke(param, collider) != false && base.ValidateCollider(param, collider);
}
