/*
 * A cube picks the candidates, then the distance between centres cuts off its corners.
 */
namespace Lumo.Vanilla.Detections;

/// <summary>Whoever's centre is near enough.</summary>
public class ParabotDetector(float range) : Detector
{
    protected override Bounds GetDetectionBounds(Entity self) => GetCubeAround(self, range);

    /// <summary>
    /// A centre exactly at the range is out.
    /// </summary>
    protected override bool ValidateCollider(DetectionParams param, IEntityCollider collider) =>
        base.ValidateCollider(param, collider) && (collider.GetBoundingBox().Center - param.entity.GetCenter()).Magnitude < range;
}
