/*
 * Deals fire damage at fixed intervals by day to an entity that is out of water and has no main
 * armor.
 */
namespace Lumo.Vanilla.GameContent.Enemies;

/// <summary>The sun burns it, unless it wears a hat or stands in water.</summary>
[AutoEntityBehaviourDefinition("burn_at_day")]
public class BurnAtDayBehaviour(string nsp, string name) : EntityBehaviourDefinition(nsp, name)
{
    public static readonly VanillaEntityPropertyMeta<int> PROP_BURN_INTERVAL = new("burn_interval", 15);
    public static readonly VanillaEntityPropertyMeta<float> PROP_BURN_DAMAGE = new("burn_damage", 50f);

    private static readonly DamageEffectList burnEffects = new(
        VanillaDamageEffects.FIRE, VanillaDamageEffects.SELF_DAMAGE, VanillaDamageEffects.IGNORE_ARMOR);

    public override void Update(Entity entity)
    {
        base.Update(entity);
        // The conditions count only at the moment an interval falls due: a short dip between two
        // of them changes nothing, and losing the hat burns at the next one.
        if (!entity.IsTimeInterval(entity.GetBehaviourField(PROP_BURN_INTERVAL)) || entity.IsInWater() || !entity.Level.IsDay()
            || entity.GetMainArmor() is not null)
            return;
        entity.TakeDamage(entity.GetBehaviourField(PROP_BURN_DAMAGE), burnEffects, entity);
        entity.Spawn(VanillaEffectID.fireburn, entity.Position);
    }
}
