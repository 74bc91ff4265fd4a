/*
 * Takes 10 off the COST of whatever carries it.
 */
namespace Lumo.Engine.Tests.Battles;

public class DiscountBuff : BuffDefinition
{
    public DiscountBuff() : base("test", "discount") =>
        AddModifier(new FloatModifier(EngineSeedProps.COST, NumberOperator.Add, -10, 0));
}
