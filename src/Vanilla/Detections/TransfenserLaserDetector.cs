/*
 * Covers a beam 5 high and 5 deep that starts at the shoot offset and runs the full range ahead.
 */
namespace Lumo.Vanilla.Detections;

/// <summary>Everybody that a thin ray meets.</summary>
public class TransfenserLaserDetector(Vector3 shootOffset, float range) : Detector
{
    private const float HALF_WIDTH = 2.5f;

    protected override Bounds GetDetectionBounds(Entity self) => new(
        self.Position + shootOffset + new Vector3(self.GetFacingX() * range / 2, 0, 0), new Vector3(range / 2, HALF_WIDTH, HALF_WIDTH));
}
