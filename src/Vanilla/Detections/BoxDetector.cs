namespace Lumo.Vanilla.Detections;

/// <summary>Whatever is in a box that stands beside the entity.</summary>
public class BoxDetector : Detector
{
    private static readonly Vector3 bottomCenter = new(0.5f, 0, 0.5f);

    public Vector3 size;
    public Vector3 offset;
    /// <summary>The point of the box that sits at the entity's position.</summary>
    public Vector3 pivot;

    public BoxDetector(Vector3 size, Vector3 offset, bool canDetectInvisible) : this(size, offset, bottomCenter, canDetectInvisible)
    {
    }

    public BoxDetector(Vector3 size, Vector3 offset, Vector3 pivot, bool canDetectInvisible)
    {
        this.size = size;
        this.offset = offset;
        this.pivot = pivot;
        this.canDetectInvisible = canDetectInvisible;
    }

    protected override Bounds GetDetectionBounds(Entity self) =>
        Bounds.FromSize(self.Position - Vector3.Scale(pivot - Vector3.One * 0.5f, size) + offset, size);
}
