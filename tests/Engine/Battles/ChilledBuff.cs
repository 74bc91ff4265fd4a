/*
 * Halves SPEED and takes a tenth off the greatest health until the timer kept in the buff's own
 * TIMER property expires.
 */
namespace Lumo.Engine.Tests.Battles;

/// <summary>Slows a walker for a while, and lowers its greatest health.</summary>
public class ChilledBuff : BuffDefinition
{
    public ChilledBuff() : base("test", "chilled")
    {
        AddModifier(new FloatModifier(BattleProps.SPEED, NumberOperator.Multiply, 0.5f, 0));
        AddModifier(new MaxHealthModifier(NumberOperator.Multiply, 0.9f, 0));
    }

    public override void OnCreate(Buff buff) => buff.SetProperty(BattleProps.TIMER, new FrameTimer(45));

    public override void PostUpdate(Buff buff)
    {
        var timer = buff.GetProperty(BattleProps.TIMER)!;
        // At 0.75 an update, 45 frames last 60 updates, unless another Shot resets the timer.
        timer.Run(0.75f);
        if (timer.Expired)
            buff.Remove();
    }
}
