/*
 * Multiplies a seed pack's recharge speed by 1.5, so a recharge of 30 seconds takes 20.
 */
namespace Lumo.Vanilla.GameContent.Buffs.SeedPacks;

[AutoBuffDefinition(VanillaBuffNames.SeedPack.controlRodRecharge)]
public class ControlRodRechargeBuff : BuffDefinition
{
    public ControlRodRechargeBuff(string nsp, string name) : base(nsp, name) =>
        AddModifier(new FloatModifier(EngineSeedProps.RECHARGE_SPEED, NumberOperator.Multiply, 1.5f, 0));
}
