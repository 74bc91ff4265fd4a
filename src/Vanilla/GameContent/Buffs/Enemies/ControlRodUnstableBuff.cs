/*
 * Turns an enemy's death into a blast that grows with the number of these buffs it carries. The
 * constructor hooks the death-effects callback for enemies; Explode counts the buffs and hands the
 * blast to Berserker.Explode with the dead enemy's own faction.
 */
namespace Lumo.Vanilla.GameContent.Buffs.Enemies;

/// <summary>Goes off at death, the harder the more rods there are.</summary>
[AutoBuffDefinition(VanillaBuffNames.Enemy.controlRodUnstable)]
public class ControlRodUnstableBuff : BuffDefinition
{
    public const float DAMAGE_PER_BUFF = 300;
    public const float RADIUS = 120;

    private static readonly DamageEffectList blastEffects = new(
        VanillaDamageEffects.EXPLOSION, VanillaDamageEffects.DAMAGE_BODY_AFTER_ARMOR_BROKEN, VanillaDamageEffects.MUTE);

    public ControlRodUnstableBuff(string nsp, string name) : base(nsp, name) =>
        AddTrigger(LogicLevelCallbacks.ENTITY_DEATH_EFFECTS, static (param, _) => Explode(param.entity), 0, filter: EntityTypes.ENEMY);

    private static void Explode(Entity entity)
    {
        var count = entity.GetBuffCount<ControlRodUnstableBuff>();
        // Enemies without the buff reach this callback too and must not blow up. Three buffs give
        // 3 * 300 = 900 damage within a radius of 120.
        if (count > 0)
            Berserker.Explode(entity, count * DAMAGE_PER_BUFF, RADIUS, blastEffects, entity.GetFaction());
    }
}
