/*
 * Covers a cube ahead; the cubes of the outer and the other eye lie on opposite sides of the
 * giant's Z and meet there.
 */
namespace Lumo.Vanilla.Detections;

/// <summary>What one of the giant's eyes sees.</summary>
public class TheGiantEyeDetector(bool outer) : Detector
{
    protected override Bounds GetDetectionBounds(Entity self)
    {
        var z = self.Position.Z + (outer ? -LAWN_HALF_LENGTH : LAWN_HALF_LENGTH);
        return new Bounds(
            new Vector3(self.Position.X + self.GetFacingX() * LAWN_HALF_LENGTH, self.GetCenter().Y, z), Vector3.One * LAWN_HALF_LENGTH);
    }
}
