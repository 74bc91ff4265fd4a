/*
 * The punch is a moving hitbox: Init launches it in its facing direction, Update keeps it on the
 * ground until it passes the right edge of the level, and PostCollision strikes what it touches.
 * The list of ignored colliders makes each contact count once.
 */
namespace Lumo.Vanilla.GameContent.Effects;

/// <summary>Runs along the lane.</summary>
[AutoEntityBehaviourDefinition(VanillaEffectNames.combatPunch)]
public class CombatPunch(string nsp, string name) : CombatStrike(nsp, name)
{
    private const float SPEED = 60;
    private const float EXPLOSION_RADIUS = 20;

    public override void Init(Entity entity)
    {
        base.Init(entity);
        entity.CollisionMaskHostile |= EntityCollisionHelper.MASK_VULNERABLE;
        entity.Velocity = entity.GetFacingDirection() * SPEED;
        SpawnTrail(entity, VanillaEffectID.combatPunchTrail);
    }

    public override void Update(Entity entity)
    {
        base.Update(entity);
        entity.Position = entity.Position with { Y = entity.GetGroundY() };
        if (entity.Position.X >= LevelPositions.LEVEL_RIGHTMOST)
            entity.Remove();
    }

    public override void PostCollision(EntityCollision collision, int state)
    {
        base.PostCollision(collision, state);
        var (punch, collider) = (collision.Entity, collision.OtherCollider);
        // Leaving a collider takes it off the ignored list, so a later contact can hit it again.
        if (state == EntityCollisionHelper.STATE_EXIT)
        {
            punch.RemoveIgnoredProjectileCollider(collider);
            return;
        }
        if (!collision.Other.IsHostile(punch) || !collision.Other.IsVulnerableEntity() || punch.IsProjectileColliderIgnored(collider))
            return;
        // Ignoring is per collider, not per entity, so the separate colliders of one enemy can
        // each be hit.
        punch.AddIgnoredProjectileCollider(collider);
        // The centre is read before Strike, so the blast appears at the point of contact whatever
        // the damage does to the target.
        var center = collider.GetBoundingBox().Center;
        Strike(punch, collider, 40, 20);
        Explosion.Spawn(punch, center, EXPLOSION_RADIUS);
        punch.PlaySound(VanillaSoundID.punch);
        punch.PlaySound(VanillaSoundID.impact);
        punch.Level.ShakeScreen(10, 0, 15);
    }
}
