namespace Lumo.Bench.Battle;

/// <summary>From a running battle to the bytes of its file.</summary>
internal sealed class SaveTime : Measurement
{
    public override string Name => "battle of 500 entities, saved";
    public override string Unit => "ms";
    public override Line Line => Line.AtMost(25);

    public override double Measure()
    {
        using var scene = new CrowdedLawn(Crowd.Of(1));
        scene.Tick(300);
        Clock.WarmUp(() => scene.Save());
        return Clock.Median(() => scene.Save());
    }
}
