namespace Lumo.Bench.Battle;

/// <summary>What a battle allocates while the same entities move, meet, hit and fade.</summary>
internal sealed class TickAllocation : Measurement
{
    public override string Name => "battle of 500 entities, a steady tick allocates";
    public override string Unit => "bytes";
    public override Line Line => Line.AtMost(0);

    public override double Measure()
    {
        using var scene = new CrowdedLawn(Crowd.Of(1, settled: true));
        scene.Tick(2000);
        var allocated = new long[1001];
        for (var i = 0; i < allocated.Length; i++)
        {
            var before = GC.GetAllocatedBytesForCurrentThread();
            scene.Tick(1);
            allocated[i] = GC.GetAllocatedBytesForCurrentThread() - before;
        }
        // The median, since now and then some list outgrows its record.
        return allocated.Order().ElementAt(allocated.Length / 2);
    }
}
