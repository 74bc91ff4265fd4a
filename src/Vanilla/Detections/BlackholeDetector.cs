/*
 * Gathers candidates in a cube, then keeps those that touch a sphere of the same radius, because
 * the cube's corners reach farther than the range.
 */
namespace Lumo.Vanilla.Detections;

/// <summary>Whatever is within the entity's own range.</summary>
public class BlackholeDetector : Detector
{
    public BlackholeDetector() => canDetectInvisible = true;

    protected override Bounds GetDetectionBounds(Entity self) => GetCubeAround(self, self.GetRange());

    protected override bool ValidateCollider(DetectionParams param, IEntityCollider collider) =>
        base.ValidateCollider(param, collider) && collider.CheckSphere(param.entity.GetCenter(), param.entity.GetRange());
}
