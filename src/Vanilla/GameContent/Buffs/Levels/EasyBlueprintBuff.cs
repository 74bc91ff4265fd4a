namespace Lumo.Vanilla.GameContent.Buffs.Levels;

[AutoBuffDefinition(VanillaBuffNames.SeedPack.easyBlueprint)]
public class EasyBlueprintBuff : BuffDefinition
{
    public EasyBlueprintBuff(string nsp, string name) : base(nsp, name) =>
        AddModifier(new FloatModifier(EngineSeedProps.RECHARGE_SPEED, NumberOperator.Multiply, 1.25f, 0));
}
