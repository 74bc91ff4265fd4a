/*
 * A cube around the entity gathers candidates, then CheckSphere drops those that touch only its
 * corners.
 */
namespace Lumo.Vanilla.Detections;

/// <summary>Whatever is within a distance.</summary>
public class SphereDetector(float radius) : Detector
{
    protected override Bounds GetDetectionBounds(Entity self) => GetCubeAround(self, radius);

    protected override bool ValidateCollider(DetectionParams param, IEntityCollider collider) =>
        base.ValidateCollider(param, collider) && collider.CheckSphere(param.entity.GetCenter(), radius);
}
