/*
 * Looks for enemy colliders in a box ahead whose reach is the entity's range plus a fixed
 * addition.
 */
namespace Lumo.Vanilla.Detections;

public class MagichestDetector : Detector
{
    private const float HALF_SIZE = 24;

    private readonly float rangeAddition;

    public MagichestDetector(float rangeAddition)
    {
        this.rangeAddition = rangeAddition;
        mask = EntityCollisionHelper.MASK_ENEMY;
    }

    protected override Bounds GetDetectionBounds(Entity self) =>
        GetBoundsAhead(self, self.GetRange() + rangeAddition, HALF_SIZE, HALF_SIZE, HALF_SIZE);

    /// <summary>
    /// A long reach can leave the lawn, so targets out there are refused here.
    /// </summary>
    protected override bool ValidateCollider(DetectionParams param, IEntityCollider collider) =>
        base.ValidateCollider(param, collider) && TargetInLawn(collider.Entity);
}
