/*
 * Builds a box from the laser's start to the capped reach; the base class does the search and all
 * checks on targets.
 */
namespace Lumo.Vanilla.Detections;

/// <summary>What a pylon's laser would hit.</summary>
public class AmethystPylonDetector : Detector
{
    private static readonly Vector3 defaultLaserSize = new(2000, 26, 26);

    protected override Bounds GetDetectionBounds(Entity self)
    {
        var start = AmethystPylon.GetLaserPosition(self);
        var scale = AmethystPylon.GetLaserScale(self);
        var size = GetEntitySize(VanillaEffectID.amethystPylonLaser, defaultLaserSize);
        var facing = self.GetFacingX();
        var length = GetCappedReach(self.GetRange(), start.X, facing);
        // Bounds takes a centre and half sizes: a start at X 300, facing 1 and a length of 400
        // give centre 500 and half length 200.
        return new Bounds(start with { X = start.X + facing * length / 2 }, new Vector3(length, size.Y * scale.Y, size.Z * scale.Z) / 2);
    }
}
