/*
 * A box as high as the attack height picks candidates, then CheckSphere keeps those within range
 * of the coil's centre.
 */
namespace Lumo.Vanilla.Detections;

/// <summary>Within range of the coil, and not too high.</summary>
public class TeslaCoilDetector(float attackHeight) : Detector
{
    protected override Bounds GetDetectionBounds(Entity self)
    {
        var range = self.GetRange();
        // Raised by half its height, so it starts at the coil's position and not below.
        return new Bounds(self.Position + new Vector3(0, attackHeight / 2, 0), new Vector3(range, attackHeight / 2, range));
    }

    protected override bool ValidateCollider(DetectionParams param, IEntityCollider collider) =>
        base.ValidateCollider(param, collider) && collider.CheckSphere(param.entity.GetCenter(), param.entity.GetRange());
}
