namespace Lumo.Bench.Battle;

/// <summary>What a tick costs more with twice as many on the same lawn.</summary>
internal sealed class TickGrowth : Measurement
{
    public override string Name => "battle of 1,000 entities against one of 500";
    public override string Unit => "x tick";
    public override Line Line => Line.AtMost(2.2);

    public override double Measure() => TickRate.TickTime(2) / TickRate.TickTime(1);
}
