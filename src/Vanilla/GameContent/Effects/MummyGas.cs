/*
 * Acts on whatever touches the cloud: fire ignites it, the undead are healed by its damage value,
 * and others it is hostile to lose that much. PostCollision makes the choice for each contact that
 * isn't an exit. After ignition the cloud counts as disappearing under the rules of GasBehaviour,
 * and its contacts do nothing more.
 */
namespace Lumo.Vanilla.GameContent.Effects;

/// <summary>Chokes the living, feeds the undead, and burns.</summary>
[AutoEntityBehaviourDefinition(VanillaEffectNames.mummyGas)]
public class MummyGas(string nsp, string name) : EffectBehaviour(nsp, name)
{
    private const float BURN_DAMAGE = 100;

    private static readonly DamageEffectList burnEffects = new(VanillaDamageEffects.FIRE);
    private static readonly DamageEffectList gasEffects = new(VanillaDamageEffects.IGNORE_ARMOR, VanillaDamageEffects.MUTE);

    public override void Init(Entity entity)
    {
        base.Init(entity);
        // Adds the bits and keeps those the base class may have set.
        entity.CollisionMaskHostile |= GasBehaviour.COLLISION_MASK;
        entity.CollisionMaskFriendly |= GasBehaviour.COLLISION_MASK;
    }

    public override void PostCollision(EntityCollision collision, int state)
    {
        base.PostCollision(collision, state);
        var gas = collision.Entity;
        var other = collision.Other;
        if (state == EntityCollisionHelper.STATE_EXIT || GasBehaviour.IsDisappearing(gas))
            return;
        // Fire is tested before vulnerability, so a flame that can't be hurt itself still ignites
        // the cloud.
        if (other.IsFire())
            Ignite(gas);
        else if (!other.IsVulnerableEntity() || other.IsDead)
            return;
        else if (other.IsUndead())
            other.HealEffects(gas.GetDamage(), gas);
        else if (gas.IsHostile(other))
            other.TakeDamage(gas.GetDamage(), gasEffects, gas);
    }

    private static void Ignite(Entity gas)
    {
        gas.PlaySound(VanillaSoundID.fire);
        // Comes before the burn damage, so that a contact reported from here on finds the cloud
        // disappearing and can't ignite it again.
        GasBehaviour.Disappear(gas);
        // If the spawn gives null only the sizing is skipped.
        gas.Spawn(VanillaEffectID.burningGas, gas.Position)?.SetSize(gas.GetSize());
        using (ListPool<EntityCollision>.Rent(out var collisions))
        {
            gas.GetCurrentCollisions(collisions);
            foreach (var collision in collisions)
            {
                if (collision.Other.IsVulnerableEntity() && !gas.IsHostile(collision.Other))
                    collision.OtherCollider.TakeDamage(BURN_DAMAGE, burnEffects, gas);
            }
        }
    }
}
