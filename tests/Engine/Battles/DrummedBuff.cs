/*
 * Multiplies SPEED by the buff's own STRENGTH, which Shooter's aura sets.
 */
namespace Lumo.Engine.Tests.Battles;

public class DrummedBuff : BuffDefinition
{
    public DrummedBuff() : base("test", "drummed") =>
        AddModifier(new FloatModifier(BattleProps.SPEED, NumberOperator.Multiply, BattleProps.STRENGTH, 0));
}
