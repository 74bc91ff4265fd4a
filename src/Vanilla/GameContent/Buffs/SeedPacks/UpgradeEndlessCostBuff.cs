namespace Lumo.Vanilla.GameContent.Buffs.SeedPacks;

[AutoBuffDefinition(VanillaBuffNames.SeedPack.upgradeEndlessCost)]
public class UpgradeEndlessCostBuff : BuffDefinition
{
    public static readonly VanillaBuffPropertyMeta<float> PROP_ADDITION = new("Reduction");

    public UpgradeEndlessCostBuff(string nsp, string name) : base(nsp, name) =>
        AddModifier(new FloatModifier(EngineSeedProps.COST, NumberOperator.Add, PROP_ADDITION, 0));
}
