/*
 * Covers a narrow box ahead for plants, enemies and obstacles, as long as the entity's range or
 * the whole lawn.
 */
namespace Lumo.Vanilla.Detections;

/// <summary>Whoever the fist can reach.</summary>
public class PunchtonDetector : Detector
{
    private const float HALF_SIZE = 24;

    /// <summary>
    /// Read at each detection, so it can be switched between two calls.
    /// </summary>
    public bool infiniteRange;

    private readonly bool outsideLawn;

    public PunchtonDetector(bool outsideLawn = false)
    {
        this.outsideLawn = outsideLawn;
        mask = EntityCollisionHelper.MASK_PLANT | EntityCollisionHelper.MASK_ENEMY | EntityCollisionHelper.MASK_OBSTACLE;
    }

    protected override Bounds GetDetectionBounds(Entity self) =>
        GetBoundsAhead(self, infiniteRange ? LAWN_HALF_LENGTH * 2 : self.GetRange(), HALF_SIZE, HALF_SIZE, HALF_SIZE);

    /// <summary>
    /// Targets off the lawn are refused unless the constructor allowed them.
    /// </summary>
    protected override bool ValidateCollider(DetectionParams param, IEntityCollider collider) =>
        base.ValidateCollider(param, collider) && (outsideLawn || TargetInLawn(collider.Entity));
}
