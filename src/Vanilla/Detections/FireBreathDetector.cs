/*
 * Places the box where the breath's own size and pivot would put it, turned to the side the entity
 * faces.
 */
namespace Lumo.Vanilla.Detections;

/// <summary>The place that a breath of fire would take.</summary>
public class FireBreathDetector(NamespaceID fireBreathID) : Detector
{
    protected override Bounds GetDetectionBounds(Entity self)
    {
        // Without a definition there is no size to go by, so the box is a point at the origin.
        if (Global.Game.GetEntityDefinition(fireBreathID) is not { } breath)
            return new Bounds(Vector3.Zero, Vector3.Zero);
        var size = breath.GetSize();
        // Distance from pivot to centre: a width of 200 with pivot X 0 gives 100.
        var offset = Vector3.Scale(size, Vector3.One * 0.5f - breath.GetBoundsPivot());
        return new Bounds(self.Position + offset with { X = offset.X * self.GetFacingX() }, size / 2);
    }

    protected override bool ValidateCollider(DetectionParams param, IEntityCollider collider) =>
        base.ValidateCollider(param, collider) && TargetInLawn(collider.GetBoundingBox().Center.X);
}
