/*
 * Covers the lanes ahead with a box that is two lawn half lengths long and as high as the entity.
 */
namespace Lumo.Vanilla.Detections;

/// <summary>Everybody ahead, in all lanes.</summary>
public class SoulFurnaceEvocationDetector : Detector
{
    protected override Bounds GetDetectionBounds(Entity self)
    {
        var halfHeight = self.GetScaledSize().Y / 2;
        return GetBoundsAhead(self, LAWN_HALF_LENGTH * 2, halfHeight, halfHeight, LAWN_HALF_LENGTH);
    }
}
