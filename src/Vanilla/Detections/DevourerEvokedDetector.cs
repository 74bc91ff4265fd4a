/*
 * Searches the lawn box and then narrows it by position.
 */
namespace Lumo.Vanilla.Detections;

/// <summary>Whoever on the lawn is not far above.</summary>
public class DevourerEvokedDetector : Detector
{
    private const float MAX_HEIGHT_DIFFERENCE = 48;

    protected override Bounds GetDetectionBounds(Entity self) => GetLawnBounds(self);

    /// <summary>
    /// The null check must come first, as the next two read the target. The height limit is
    /// inclusive and has no lower end.
    /// </summary>
    protected override bool ValidateTarget(DetectionParams self, Entity? target) =>
        target is not null
        && TargetInLawn(target)
        && target.GetRelativeY() <= self.entity.GetRelativeY() + MAX_HEIGHT_DIFFERENCE
        && base.ValidateTarget(self, target);
}
