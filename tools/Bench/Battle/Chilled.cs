namespace Lumo.Bench.Battle;

/// <summary>Slows down, less and less, until it is over.</summary>
[PropertyRegistryRegion("chilled")]
internal sealed class Chilled : BuffDefinition
{
    private static readonly PropertyMeta<FrameTimer> timerKey = new("timer");
    private static readonly PropertyMeta<float> speedKey = new("speed", 1f);

    private readonly bool settled;

    public Chilled(bool settled) : base(BattleScene.NAMESPACE, "chilled")
    {
        this.settled = settled;
        AddModifier(new FloatModifier(Walking.SPEED, NumberOperator.Multiply, speedKey, 0));
    }

    public static void Restart(Buff buff) => buff.GetProperty(timerKey)?.Reset();

    public override void OnCreate(Buff buff) => buff.SetProperty(timerKey, new FrameTimer(90));

    public override void PostUpdate(Buff buff)
    {
        var timer = buff.GetProperty(timerKey)!;
        var over = timer.RunToExpired();
        buff.SetProperty(speedKey, 1 - 0.5f * timer.GetTimeoutPercentage());
        if (over && settled)
            timer.Reset();
        else if (over)
            buff.Remove();
    }
}
