/*
 * Turns the bearer into a light source and adds 80 to its light range on each axis, with no time
 * limit of its own.
 */
namespace Lumo.Vanilla.GameContent.Buffs.Contraptions;

[AutoBuffDefinition(VanillaBuffNames.Contraption.hfpdUpgraded)]
public class HFPDUpgradedBuff : BuffDefinition
{
    public static readonly Vector3 LIGHT_RANGE_ADDITION = Vector3.One * 80;

    public HFPDUpgradedBuff(string nsp, string name) : base(nsp, name)
    {
        AddModifier(new BooleanModifier(LogicEntityProps.IS_LIGHT_SOURCE, true, 0));
        AddModifier(new Vector3Modifier(LogicEntityProps.LIGHT_RANGE, NumberOperator.Add, LIGHT_RANGE_ADDITION, 0));
    }
}
