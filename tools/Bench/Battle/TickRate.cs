namespace Lumo.Bench.Battle;

/// <summary>How fast a battle runs on one core.</summary>
internal sealed class TickRate : Measurement
{
    public override string Name => "battle of 500 entities";
    public override string Unit => "ticks/s";
    public override Line Line => Line.AtLeast(3000);

    public override double Measure()
    {
        const int TICKS = 500;
        using var scene = new CrowdedLawn(Crowd.Of(1));
        return TICKS * 1000 / Clock.Median(() => scene.Tick(TICKS), rounds: 15, warmup: 20, Clock.TimeOfWork);
    }
}
