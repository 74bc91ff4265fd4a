/*
 * Halves light range, and in return adds a quarter to production and attack speed. These two use
 * AddMultiple, as Multiply with 0.25 would slow them.
 */
namespace Lumo.Vanilla.GameContent.Buffs.Contraptions;

[AutoBuffDefinition(VanillaBuffNames.Contraption.brokenLantern)]
public class BrokenLanternBuff : BuffDefinition
{
    public BrokenLanternBuff(string nsp, string name) : base(nsp, name)
    {
        AddModifier(new Vector3Modifier(LogicEntityProps.LIGHT_RANGE, NumberOperator.Multiply, Vector3.One * 0.5f, 0));
        AddModifier(new FloatModifier(VanillaEntityProps.PRODUCE_SPEED, NumberOperator.AddMultiple, 0.25f, 0));
        AddModifier(new FloatModifier(VanillaEntityProps.ATTACK_SPEED, NumberOperator.AddMultiple, 0.25f, 0));
    }
}
