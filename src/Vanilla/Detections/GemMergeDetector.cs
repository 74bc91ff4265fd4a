/*
 * Searches a cube that stands on the entity's position, with the merge range as its full side.
 */
namespace Lumo.Vanilla.Detections;

/// <summary>Pickups of the same kind nearby, itself among them.</summary>
public class GemMergeDetector : Detector
{
    public GemMergeDetector()
    {
        canDetectInvisible = true;
        mask = EntityCollisionHelper.MASK_PICKUP;
        factionTarget = FactionTarget.Any;
    }

    protected override Bounds GetDetectionBounds(Entity self)
    {
        var range = MergePickup.GetMergeRange(self);
        return Bounds.FromSize(self.Position + new Vector3(0, range / 2, 0), Vector3.One * range);
    }

    /// <summary>
    /// Compares definitions only and does not call the base check, so the entity itself passes
    /// although includeSelf is false.
    /// </summary>
    protected override bool ValidateCollider(DetectionParams param, IEntityCollider collider) =>
        collider.Entity.IsEntityOf(param.entity.GetDefinitionID());
}
