namespace Lumo.Bench.Battle;

/// <summary>From the bytes of a file to a battle that goes on.</summary>
internal sealed class RestoreTime : Measurement
{
    public override string Name => "battle of 500 entities, restored";
    public override string Unit => "ms";
    public override Line Line => Line.AtMost(25);

    public override double Measure()
    {
        using var scene = new CrowdedLawn(Crowd.Of(1));
        scene.Tick(300);
        var file = scene.Save();
        Clock.WarmUp(() => scene.Restore(file));
        return Clock.Median(() => scene.Restore(file));
    }
}
