/*
 * Stretches the entity's own bounds upwards and leaves the checks to the base class.
 */
namespace Lumo.Vanilla.Detections;

/// <summary>What touches a fire, whose flames reach above it.</summary>
public class HellfireIgniteDetector : Detector
{
    private readonly float extraHeight;

    public HellfireIgniteDetector(float extraHeight)
    {
        this.extraHeight = extraHeight;
        canDetectInvisible = true;
    }

    protected override Bounds GetDetectionBounds(Entity self)
    {
        var bounds = self.GetBounds();
        var raise = new Vector3(0, extraHeight / 2, 0);
        // Half the extra height goes to both centre and extents, so the bottom stays: 0 to 60 with
        // 40 extra becomes 0 to 100.
        return new Bounds(bounds.Center + raise, bounds.Extents + raise);
    }
}
