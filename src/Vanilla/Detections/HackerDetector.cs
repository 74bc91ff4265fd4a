/*
 * Searches one lane's depth ahead, as far as the entity's range, for plants that can be
 * deactivated and are not yet frozen.
 */
namespace Lumo.Vanilla.Detections;

/// <summary>Contraptions ahead that still work.</summary>
public class HackerDetector : Detector
{
    protected override Bounds GetDetectionBounds(Entity self) =>
        GetBoundsAhead(self, self.GetRange(), 0, 500, self.Level.GetGridHeight() / 2);

    protected override bool ValidateTarget(DetectionParams self, Entity? target) =>
        target?.Type == EntityTypes.PLANT && IsSleepable(target) && base.ValidateTarget(self, target);
}
