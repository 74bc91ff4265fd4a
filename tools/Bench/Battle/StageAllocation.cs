using Lumo.Playthrough;

namespace Lumo.Bench.Battle;

/// <summary>What the rules of a real stage allocate while its first enemies walk.</summary>
internal sealed class StageAllocation(NamespaceID stage) : Measurement
{
    public override string Name => $"a steady tick of {stage.Path} allocates";
    public override string Unit => "bytes";
    public override Line Line => Line.AtMost(0);

    public override double Measure()
    {
        var level = new StageGame(stage, 1).Level;
        // The models of tests remember what was done to them.
        foreach (var entity in level.GetEntities())
            entity.SetModelInterface(null);
        level.OnEntitySpawn += static entity => entity.SetModelInterface(null);
        // Its code is compiled for good meanwhile.
        for (var i = 0; i < 600; i++)
            level.Update();
        Thread.Sleep(500);
        var allocated = new long[601];
        for (var i = 0; i < allocated.Length; i++)
        {
            var before = GC.GetAllocatedBytesForCurrentThread();
            level.Update();
            allocated[i] = GC.GetAllocatedBytesForCurrentThread() - before;
        }
        return allocated.Order().ElementAt(allocated.Length / 2);
    }
}
