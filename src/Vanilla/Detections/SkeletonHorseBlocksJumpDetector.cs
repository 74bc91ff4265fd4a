/*
 * Finds entities that block jumps among those touching the horse's own bounds.
 */
namespace Lumo.Vanilla.Detections;

/// <summary>What the horse runs into in mid-air.</summary>
public class SkeletonHorseBlocksJumpDetector : Detector
{
    protected override Bounds GetDetectionBounds(Entity self) => self.GetBounds();

    /// <summary>
    /// BlocksJump is asked last, only of colliders that the base accepts.
    /// </summary>
    protected override bool ValidateCollider(DetectionParams param, IEntityCollider collider) =>
        base.ValidateCollider(param, collider)
        && !Detection.IsInTheFrontOf(param.entity, collider.GetBoundingBox().Center.X)
        && collider.Entity.BlocksJump();
}
