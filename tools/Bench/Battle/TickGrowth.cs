namespace Lumo.Bench.Battle;

/// <summary>What a tick costs more with twice as many on the same lawn.</summary>
internal sealed class TickGrowth : Measurement
{
    public override string Name => "battle of 1,000 entities against one of 500";
    public override string Unit => "x tick";
    public override Line Line => Line.AtMost(2.1);

    public override double Measure()
    {
        using var small = new CrowdedLawn(Crowd.Of(1));
        using var large = new CrowdedLawn(Crowd.Of(2));
        // In turns, and the best of each, so that whatever else the machine does counts least.
        var (smallest, largest) = (double.MaxValue, double.MaxValue);
        for (var i = -200; i < 100; i++)
        {
            var (smallTime, largeTime) = (Clock.Time(() => small.Tick(25)), Clock.Time(() => large.Tick(25)));
            if (i >= 0)
                (smallest, largest) = (Math.Min(smallest, smallTime), Math.Min(largest, largeTime));
        }
        return largest / smallest;
    }
}
