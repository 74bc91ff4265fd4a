/*
 * Finds body colliders, never armor, within the block's own bounds or, when evoked, along its
 * lane.
 */
namespace Lumo.Vanilla.Detections;

/// <summary>Whoever stands on the spikes; evoked, whoever walks in their lane.</summary>
public class SpikeBlockDetector(bool evoked) : Detector
{
    protected override Bounds GetDetectionBounds(Entity self)
    {
        var bounds = self.GetBounds();
        if (!evoked)
            return bounds;
        // The X extent is two lawn half lengths to each side, so the lane is covered wherever on
        // the lawn the block stands.
        return new Bounds(
            new Vector3(bounds.Center.X, self.Position.Y + LAWN_HALF_LENGTH, bounds.Center.Z),
            new Vector3(LAWN_HALF_LENGTH * 2, LAWN_HALF_LENGTH, bounds.Extents.Z));
    }

    /// <summary>
    /// The evoked box is tall, so whoever is higher up than the block's own height is refused.
    /// </summary>
    protected override bool ValidateCollider(DetectionParams param, IEntityCollider collider) =>
        collider.IsForMain()
        && (!evoked || collider.Entity.GetRelativeY() <= param.entity.GetSize().Y)
        && base.ValidateCollider(param, collider);
}
