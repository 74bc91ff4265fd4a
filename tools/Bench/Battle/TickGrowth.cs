namespace Lumo.Bench.Battle;

/// <summary>What a tick costs more with twice as many on the same lawn.</summary>
internal sealed class TickGrowth : Measurement
{
    public override string Name => "battle of 1,000 entities against one of 500";
    public override string Unit => "x tick";
    public override Line Line => Line.AtMost(2.2);

    public override double Measure()
    {
        var (small, large) = (new BattleScene(Crowd.Of(1)), new BattleScene(Crowd.Of(2)));
        // In turns, so that whatever else the machine does slows both.
        var growth = new double[31];
        for (var i = -10; i < growth.Length; i++)
        {
            var (smallTime, largeTime) = (Clock.Time(() => small.Tick(50)), Clock.Time(() => large.Tick(50)));
            if (i >= 0)
                growth[i] = largeTime / smallTime;
        }
        return growth.Order().ElementAt(growth.Length / 2);
    }
}
