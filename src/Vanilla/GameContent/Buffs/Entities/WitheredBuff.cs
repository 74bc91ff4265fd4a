namespace Lumo.Vanilla.GameContent.Buffs.Entities;

/// <summary>Life seeps away.</summary>
[AutoBuffDefinition(VanillaBuffNames.Entity.withered)]
public class WitheredBuff : BuffDefinition
{
    public const float WITHER_DAMAGE = 1 / 3f;

    public static readonly VanillaBuffPropertyMeta<int> PROP_TIMEOUT = new("Timeout");

    private static readonly DamageEffectList effects = new(VanillaDamageEffects.IGNORE_ARMOR, VanillaDamageEffects.MUTE);

    public WitheredBuff(string nsp, string name) : base(nsp, name) =>
        AddModelInsertion(LogicModelHelper.ANCHOR_CENTER, VanillaModelKeys.witherParticles, VanillaModelID.witherParticles);

    public override void PostUpdate(Buff buff)
    {
        base.PostUpdate(buff);
        if (buff.GetEntity() is { } entity)
            entity.TakeDamage(WITHER_DAMAGE, effects, entity);
        if (buff.CountDown(PROP_TIMEOUT) <= 0)
            buff.Remove();
    }
}
