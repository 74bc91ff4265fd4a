namespace Lumo.Bench.Battle;

/// <summary>How fast a battle runs on one core.</summary>
internal sealed class TickRate : Measurement
{
    public override string Name => "battle of 500 entities";
    public override string Unit => "ticks/s";
    public override Line Line => Line.AtLeast(1000);

    public override double Measure() => 1000 / TickTime(1);

    /// <summary>Milliseconds.</summary>
    public static double TickTime(int times)
    {
        var scene = new BattleScene(Crowd.Of(times));
        const int ticks = 100;
        return Clock.Median(() => scene.Tick(ticks), rounds: 15, warmup: 10) / ticks;
    }
}
