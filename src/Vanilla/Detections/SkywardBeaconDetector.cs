/*
 * Places a box at the beacon's strike position, sized like the beam effect.
 */
namespace Lumo.Vanilla.Detections;

/// <summary>Who stands where the beam comes down.</summary>
public class SkywardBeaconDetector : Detector
{
    private static readonly Vector3 defaultBeamSize = new(64, 800, 64);

    protected override Bounds GetDetectionBounds(Entity self)
    {
        var extents = GetEntitySize(VanillaEffectID.skywardBeam, defaultBeamSize) / 2;
        // Centre and extent share Y, so a beam 800 high spans heights 0 to 800.
        return new Bounds(SkywardBeacon.GetStrikePosition(self) with { Y = extents.Y }, extents);
    }
}
