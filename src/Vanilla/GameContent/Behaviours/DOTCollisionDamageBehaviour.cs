/*
 * Deals the entity's damage to hostile, vulnerable colliders on every collision report but the
 * exit, with no pause of its own between hits.
 */
namespace Lumo.Vanilla.GameContent.Behaviours;

/// <summary>Hurts whoever stands in it, again and again.</summary>
[AutoEntityBehaviourDefinition("dot_collision_damage")]
public class DOTCollisionDamageBehaviour(string nsp, string name) : EntityBehaviourDefinition(nsp, name)
{
    public override void Init(Entity entity)
    {
        base.Init(entity);
        // Adds to the mask and keeps the bits already set. Without it, hostile vulnerable entities
        // might not be reported to PostCollision.
        entity.CollisionMaskHostile |= EntityCollisionHelper.MASK_VULNERABLE;
    }

    public override void PostCollision(EntityCollision collision, int state)
    {
        base.PostCollision(collision, state);
        var entity = collision.Entity;
        if (state == EntityCollisionHelper.STATE_EXIT || !collision.Other.IsVulnerableEntity() || !entity.IsHostile(collision.Other))
            return;
        collision.OtherCollider.TakeDamage(entity.GetDamage(), new DamageEffectList(entity.GetDamageEffects() ?? []), entity);
    }
}
