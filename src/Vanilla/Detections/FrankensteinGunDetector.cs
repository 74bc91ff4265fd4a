/*
 * Takes a box 800 long, as deep as the projectile or 32 without a definition; the box may pass the
 * lawn's border, so targets are checked against it afterwards.
 */
namespace Lumo.Vanilla.Detections;

/// <summary>Whoever stands in the line of fire.</summary>
public class FrankensteinGunDetector(NamespaceID projectileID) : Detector
{
    protected override Bounds GetDetectionBounds(Entity self) =>
        GetBoundsAhead(self, LAWN_HALF_LENGTH * 2, 0, 500, GetEntitySize(projectileID, Vector3.One * 32).Z / 2);

    protected override bool ValidateCollider(DetectionParams param, IEntityCollider collider) =>
        base.ValidateCollider(param, collider) && TargetInLawn(collider.Entity);
}
