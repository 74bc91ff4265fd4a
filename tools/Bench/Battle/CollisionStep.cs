namespace Lumo.Bench.Battle;

/// <summary>The collision step by itself, its contacts and their rules included, while a battle goes on around it.</summary>
internal sealed class CollisionStep(int times) : Measurement
{
    public override string Name => $"collision step of {500 * times:#,0} entities";
    public override string Unit => "us";

    public override double Measure()
    {
        var scene = new BattleScene(Crowd.Of(times, settled: true));
        scene.Tick(1000);
        var steps = new double[1000];
        for (var i = 0; i < 2 * steps.Length; i++)
            scene.TickAround(() => steps[i % steps.Length] = Clock.Time(scene.Collisions.Update));
        return 1000 * steps.Order().ElementAt(steps.Length / 2);
    }
}
