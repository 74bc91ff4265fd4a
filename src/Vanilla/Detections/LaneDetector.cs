namespace Lumo.Vanilla.Detections;

/// <summary>The entity's lane, from end to end.</summary>
public class LaneDetector(float ySize, float zSize) : Detector
{
    protected override Bounds GetDetectionBounds(Entity self) => new(
        new Vector3(LAWN_CENTER_X, ySize / 2, self.GetCenter().Z), new Vector3(LAWN_HALF_LENGTH, ySize / 2, zSize / 2));
}
