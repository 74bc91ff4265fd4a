/*
 * Doubles production speed and lights the bearer up, adding 240 to its light range on each axis.
 * It has no timer, so it stays until removed from outside.
 */
namespace Lumo.Vanilla.GameContent.Buffs.Contraptions;

[AutoBuffDefinition(VanillaBuffNames.Contraption.moonlightSensorEvoked)]
public class MoonlightSensorEvokedBuff : BuffDefinition
{
    public static readonly Vector3 LIGHT_RANGE_ADDITION = Vector3.One * 240;

    public MoonlightSensorEvokedBuff(string nsp, string name) : base(nsp, name)
    {
        AddModifier(new FloatModifier(VanillaEntityProps.PRODUCE_SPEED, NumberOperator.Multiply, 2, 0));
        AddModifier(new BooleanModifier(LogicEntityProps.IS_LIGHT_SOURCE, true, 0));
        AddModifier(new Vector3Modifier(LogicEntityProps.LIGHT_RANGE, NumberOperator.Add, LIGHT_RANGE_ADDITION, 0));
    }
}
