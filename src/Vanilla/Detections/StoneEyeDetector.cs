/*
 * Lays a box from the shoot offset forward over the eye's real range, and accepts only bodies of
 * plants, enemies and obstacles that are not immune to slowing.
 */
namespace Lumo.Vanilla.Detections;

/// <summary>Who the stone eye looks at.</summary>
public class StoneEyeDetector : Detector
{
    private const float HALF_WIDTH = 24;
    private readonly Vector3 shootOffset;

    public StoneEyeDetector(Vector3 shootOffset)
    {
        this.shootOffset = shootOffset;
        mask = EntityCollisionHelper.MASK_PLANT | EntityCollisionHelper.MASK_ENEMY | EntityCollisionHelper.MASK_OBSTACLE;
    }

    protected override Bounds GetDetectionBounds(Entity self)
    {
        var halfRange = StoneEye.GetRealRange(self) / 2;
        // The centre lies half the range ahead, so the box begins at the shoot point: a range of
        // 400 puts it 200 ahead, with 200 to each side.
        var center = self.Position + shootOffset + new Vector3(self.GetFacingX() * halfRange, 0, 0);
        return new Bounds(center, new Vector3(halfRange, HALF_WIDTH, HALF_WIDTH));
    }

    protected override bool ValidateCollider(DetectionParams param, IEntityCollider collider) =>
        collider.IsForMain() && base.ValidateCollider(param, collider);

    protected override bool ValidateTarget(DetectionParams self, Entity? target) =>
        target is not null && !target.ImmuneSlowing() && base.ValidateTarget(self, target);
}
