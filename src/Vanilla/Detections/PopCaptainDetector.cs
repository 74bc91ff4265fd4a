namespace Lumo.Vanilla.Detections;

/// <summary>Whatever a long arm reaches ahead, but nobody smashes the floor.</summary>
public class PopCaptainDetector(float rangeAddition) : MutantZombieDetector(rangeAddition)
{
    protected override bool ValidateTarget(DetectionParams self, Entity? target) =>
        target?.IsFloor() == false && base.ValidateTarget(self, target);
}
