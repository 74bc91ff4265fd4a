/*
 * Searches in two steps: a wide box gathers candidates, then each one is tested against a capsule
 * for every shooting direction. The box does not follow the entity in X or Z, so the capsules
 * alone decide what is in line.
 */
namespace Lumo.Vanilla.Detections;

/// <summary>What one of a beacon's five beams would hit.</summary>
public class BeaconDetector : Detector
{
    private static readonly Vector3 defaultProjectileSize = Vector3.One * 32;
    private static readonly Vector3 extents = new(700, 500, 300);

    protected override Bounds GetDetectionBounds(Entity self)
    {
        var top = self.GetShootPoint().Y + GetProjectileSize(self, defaultProjectileSize).Y;
        // The centre lies 500 below the top, so the box spans X 0 to 1400, Z 0 to 600 and the 1000
        // units under the top.
        return new Bounds(new Vector3(extents.X, top - extents.Y, extents.Z), extents);
    }

    protected override bool ValidateCollider(DetectionParams param, IEntityCollider collider)
    {
        if (param.entity is not { } self || !ValidateTarget(param, collider.Entity))
            return false;
        var size = GetProjectileSize(self, defaultProjectileSize);
        var radius = MathF.Max(size.X, MathF.Max(size.Y, size.Z)) / 2;
        var start = self.GetShootPoint();
        var range = self.GetRange();
        var bounds = collider.GetBoundingBox();
        foreach (var direction in Beacon.shootDirections)
        {
            // Only X is mirrored by the facing; height and depth of the direction stay as they
            // are.
            var end = start + Vector3.Scale(direction, new Vector3(self.GetFacingX(), 1, 1)) * range;
            if (Geometry.CollideBetweenCubeAndCapsule(new Capsule(start, end, radius), bounds))
                return true;
        }
        return false;
    }
}
