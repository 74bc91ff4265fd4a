namespace Lumo.Vanilla.GameContent.Buffs.SeedPacks;

/// <summary>Changes what a blueprint costs. Who gives the buff writes the amount.</summary>
[AutoBuffDefinition(VanillaBuffNames.SeedPack.theCreaturesHeartReduceCost)]
public class TheCreaturesHeartReduceCostBuff : BuffDefinition
{
    public static readonly VanillaBuffPropertyMeta<float> PROP_ADDITION = new("Reduction");

    public TheCreaturesHeartReduceCostBuff(string nsp, string name) : base(nsp, name) =>
        AddModifier(new FloatModifier(EngineSeedProps.COST, NumberOperator.Add, PROP_ADDITION, 0));
}
