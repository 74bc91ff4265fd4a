/*
 * Raises maximum health by a factor read from the buff's own property, 1.5 unless set otherwise:
 * 1000 becomes 1500.
 */
namespace Lumo.Vanilla.GameContent.Buffs.Bosses;

/// <summary>Comes back stronger.</summary>
[AutoBuffDefinition(VanillaBuffNames.Boss.bossRevenge)]
public class BossRevengeBuff : BuffDefinition
{
    public static readonly VanillaBuffPropertyMeta<float> PROP_HEALTH_MULTIPLIER = new("health_multiplier", 1.5f);

    public BossRevengeBuff(string nsp, string name) : base(nsp, name) =>
        AddModifier(new MaxHealthModifier(NumberOperator.Multiply, PROP_HEALTH_MULTIPLIER, 0));
}
