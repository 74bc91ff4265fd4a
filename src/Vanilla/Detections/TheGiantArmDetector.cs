namespace Lumo.Vanilla.Detections;

/// <summary>What one of the giant's arms can grab.</summary>
public class TheGiantArmDetector(bool outer) : Detector
{
    protected override Bounds GetDetectionBounds(Entity self)
    {
        var bounds = GetBoundsAhead(self, self.GetScaledSize().X / 2 + 80, 40, 40, 80);
        return new Bounds(bounds.Center + new Vector3(0, 0, outer ? -120 : 40), bounds.Extents);
    }
}
