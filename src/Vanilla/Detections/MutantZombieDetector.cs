/*
 * Covers a box ahead whose height follows the entity's attack height and whose reach is its range
 * plus an addition.
 */
namespace Lumo.Vanilla.Detections;

/// <summary>Whatever a long arm reaches ahead.</summary>
public class MutantZombieDetector(float rangeAddition) : Detector
{
    private const float HALF_DEPTH = 40;

    protected override Bounds GetDetectionBounds(Entity self)
    {
        var halfHeight = self.GetMaxAttackHeight() / 2;
        return GetBoundsAhead(self, self.GetRange() + rangeAddition, halfHeight, halfHeight, HALF_DEPTH);
    }
}
