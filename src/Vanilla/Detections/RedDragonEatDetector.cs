namespace Lumo.Vanilla.Detections;

/// <summary>Whatever the dragon's bite can reach. It does not ask whose it is.</summary>
public class RedDragonEatDetector : Detector
{
    public RedDragonEatDetector() => factionTarget = FactionTarget.Any;

    protected override Bounds GetDetectionBounds(Entity self) => RedDragon.GetEatDetectionHitbox(self);
}
