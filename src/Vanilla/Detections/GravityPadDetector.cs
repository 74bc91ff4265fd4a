/*
 * Searches a column over the pad; one flag chooses both the type and the side, so enemies and
 * shots need a detector each. The check on colliders is its own and does not go through
 * ValidateTarget.
 */
namespace Lumo.Vanilla.Detections;

/// <summary>What a gravity pad pulls down: enemies on it, and its own side's shots above it.</summary>
public class GravityPadDetector : Detector
{
    /// <summary>
    /// Shots at this height above the pad or lower are left alone.
    /// </summary>
    public const float MIN_HEIGHT = 5;

    private readonly float affectHeight;

    public GravityPadDetector(bool forEnemy, float affectHeight)
    {
        this.affectHeight = affectHeight;
        mask = forEnemy ? EntityCollisionHelper.MASK_ENEMY : EntityCollisionHelper.MASK_PROJECTILE;
        factionTarget = forEnemy ? FactionTarget.Hostile : FactionTarget.Friendly;
        canDetectInvisible = true;
    }

    protected override Bounds GetDetectionBounds(Entity self) =>
        Bounds.FromSize(self.Position + new Vector3(0, affectHeight / 2, 0), self.GetScaledSize() with { Y = affectHeight });

    protected override bool ValidateCollider(DetectionParams param, IEntityCollider collider)
    {
        var target = collider.Entity;
        // With the pad at Y 0, a shot at 5 is refused and one at 6 passes; enemies have no such
        // limit.
        return collider.IsForMain()
            && !target.IsDead
            && EngineEntityExt.IsFactionTarget(param.faction, target.GetFaction(), factionTarget)
            && (target.Type != EntityTypes.PROJECTILE || target.Position.Y > param.entity.Position.Y + MIN_HEIGHT);
    }
}
