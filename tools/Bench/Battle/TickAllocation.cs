namespace Lumo.Bench.Battle;

/// <summary>What a battle allocates while the same entities move, meet, hit and fade.</summary>
internal sealed class TickAllocation : Measurement
{
    public override string Name => "battle of 500 entities, a steady tick allocates";
    public override string Unit => "bytes";
    public override Line Line => Line.AtMost(0);

    public override double Measure()
    {
        const int ticks = 600;
        var scene = new BattleScene(Crowd.Of(1, settled: true));
        scene.Tick(ticks);
        var before = GC.GetAllocatedBytesForCurrentThread();
        scene.Tick(ticks);
        return (GC.GetAllocatedBytesForCurrentThread() - before) / (double)ticks;
    }
}
