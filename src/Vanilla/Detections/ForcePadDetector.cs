/*
 * Searches a column that rises from the pad's position, on either side and including the
 * invisible. Only main colliders count, so an entity's other colliders do not bring it in.
 */
namespace Lumo.Vanilla.Detections;

/// <summary>What stands on a force pad or flies over it.</summary>
public class ForcePadDetector : Detector
{
    private readonly float affectHeight;
    private readonly float sizeMultiplier;

    public ForcePadDetector(int mask, float affectHeight, float sizeMultiplier)
    {
        this.mask = mask;
        this.affectHeight = affectHeight;
        this.sizeMultiplier = sizeMultiplier;
        factionTarget = FactionTarget.Any;
        canDetectInvisible = true;
    }

    protected override Bounds GetDetectionBounds(Entity self)
    {
        var size = self.GetScaledSize() * sizeMultiplier;
        // The multiplier widens only X and Z, as Y is replaced: with a height of 80 the centre is
        // 40 up and the box runs from 0 to 80.
        return Bounds.FromSize(self.Position + new Vector3(0, affectHeight / 2, 0), size with { Y = affectHeight });
    }

    protected override bool ValidateCollider(DetectionParams param, IEntityCollider collider) =>
        collider.IsForMain() && base.ValidateCollider(param, collider);

    protected override bool ValidateTarget(DetectionParams self, Entity? target) =>
        base.ValidateTarget(self, target) && !target!.IgnoreForcePad();
}
