/*
 * Hurts its target a little on each countdown update, while the base class handles the countdown
 * in PROP_TIMEOUT.
 */
namespace Lumo.Vanilla.GameContent.Buffs.Entities;

/// <summary>Life seeps away.</summary>
[AutoBuffDefinition(VanillaBuffNames.Entity.withered)]
public class WitheredBuff : CountdownBuffDefinition
{
    public const float WITHER_DAMAGE = 1 / 3f;

    public static readonly VanillaBuffPropertyMeta<int> PROP_TIMEOUT = new("Timeout");

    private static readonly DamageEffectList effects = new(VanillaDamageEffects.IGNORE_ARMOR, VanillaDamageEffects.MUTE);

    public WitheredBuff(string nsp, string name) : base(nsp, name, PROP_TIMEOUT) =>
        AddModelInsertion(LogicModelHelper.ANCHOR_CENTER, VanillaModelKeys.witherParticles, VanillaModelID.witherParticles);

    protected override void Update(Buff buff, int remaining)
    {
        // The entity is named as its own damage source. At 1/3 a time, 30 updates add up to 10
        // damage, before anything else alters it. A buff without an entity only counts down.
        if (buff.GetEntity() is { } entity)
            entity.TakeDamage(WITHER_DAMAGE, effects, entity);
        base.Update(buff, remaining);
    }
}
