namespace Lumo.Bench.Battle;

/// <summary>Slows down, less and less, until it is over.</summary>
[PropertyRegistryRegion("chilled")]
internal sealed class Chilled : BuffDefinition
{
    private static readonly PropertyMeta<FrameTimer> TIMER = new("timer");
    private static readonly PropertyMeta<float> SPEED = new("speed", 1f);

    public Chilled() : base(BattleScene.NAMESPACE, "chilled") =>
        AddModifier(new FloatModifier(Walking.SPEED, NumberOperator.Multiply, SPEED, 0));

    public static void Restart(Buff buff) => buff.GetProperty(TIMER)?.Reset();

    public override void OnCreate(Buff buff) => buff.SetProperty(TIMER, new FrameTimer(90));

    public override void PostUpdate(Buff buff)
    {
        var timer = buff.GetProperty(TIMER)!;
        if (timer.RunToExpired())
            buff.Remove();
        else
            buff.SetProperty(SPEED, 1 - 0.5f * timer.GetTimeoutPercentage());
    }
}
