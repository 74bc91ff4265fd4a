/*
 * Uses the entity's own bounds as the search box and leaves all checks to the base class.
 */
namespace Lumo.Vanilla.Detections;

/// <summary>Whatever touches the entity itself.</summary>
public class CollisionDetector : Detector
{
    public CollisionDetector(bool canDetectInvisible) => this.canDetectInvisible = canDetectInvisible;

    protected override Bounds GetDetectionBounds(Entity self) => self.GetBounds();
}
