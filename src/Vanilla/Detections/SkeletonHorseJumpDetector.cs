/*
 * Looks into a short box ahead of the horse, 40 long, for colliders worth a jump.
 */
namespace Lumo.Vanilla.Detections;

/// <summary>What the horse would jump over.</summary>
public class SkeletonHorseJumpDetector : Detector
{
    private const float HALF_SIZE = 20;

    protected override Bounds GetDetectionBounds(Entity self) => GetBoundsAhead(self, HALF_SIZE * 2, HALF_SIZE, HALF_SIZE, HALF_SIZE);

    /// <summary>
    /// The base check comes first; a floor entity never makes the horse jump.
    /// </summary>
    protected override bool ValidateCollider(DetectionParams param, IEntityCollider collider) =>
        base.ValidateCollider(param, collider)
        && !collider.Entity.IsFloor()
        && !Detection.IsInTheFrontOf(param.entity, collider.GetBoundingBox().Center.X);
}
