namespace Lumo.Bench.Battle;

/// <summary>What a battle allocates while the same entities move, meet, hit and fade.</summary>
internal sealed class TickAllocation : Measurement
{
    public override string Name => "battle of 500 entities, a steady tick allocates";
    public override string Unit => "bytes";
    public override Line Line => Line.AtMost(0);

    public override double Measure()
    {
        const int rounds = 21, ticks = 100;
        var scene = new BattleScene(Crowd.Of(1, settled: true));
        scene.Tick(2000);
        var allocated = new double[rounds];
        for (var i = 0; i < rounds; i++)
        {
            var before = GC.GetAllocatedBytesForCurrentThread();
            scene.Tick(ticks);
            allocated[i] = (GC.GetAllocatedBytesForCurrentThread() - before) / (double)ticks;
        }
        // The median, since now and then a list grows beyond its record.
        return allocated.Order().ElementAt(rounds / 2);
    }
}
