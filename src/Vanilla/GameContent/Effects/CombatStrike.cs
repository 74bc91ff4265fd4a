/*
 * Holds what the hand strikes share: a trail parented to the strike, and a hit that combines
 * damage with knockback.
 */
namespace Lumo.Vanilla.GameContent.Effects;

/// <summary>The strikes that the player deals by hand.</summary>
public abstract class CombatStrike(string nsp, string name) : EffectBehaviour(nsp, name)
{
    protected static readonly DamageEffectList strikeEffects = new(VanillaDamageEffects.IMPACT, VanillaDamageEffects.DAMAGE_BODY_AFTER_ARMOR_BROKEN);

    protected static void SpawnTrail(Entity entity, NamespaceID trail) => entity.Spawn(trail, entity.Position)?.SetParent(entity);

    /// <summary>Damages it and sends its owner flying.</summary>
    protected static void Strike(Entity strike, IEntityCollider collider, float forwards, float upwards)
    {
        collider.TakeDamage(strike.GetDamage(), strikeEffects, strike);
        var enemy = collider.Entity;
        // Damage lands on whichever collider was hit, but only an enemy's main collider throws it,
        // so a hit on another part does not launch the body.
        if (!collider.IsForMain() || enemy.Type != EntityTypes.ENEMY)
            return;
        // Knockback adds to the current velocity: 40 forwards and 20 upwards with a multiplier of
        // 0.5 add 20 and 10.
        enemy.Velocity += (strike.GetFacingDirection() * forwards + Vector3.Up * upwards) * enemy.GetStrongKnockbackMultiplier();
        enemy.ApplyStrongImpact();
    }
}
