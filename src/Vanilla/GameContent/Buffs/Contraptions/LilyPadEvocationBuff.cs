namespace Lumo.Vanilla.GameContent.Buffs.Contraptions;

/// <summary>A new leaf unfolds.</summary>
[AutoBuffDefinition(VanillaBuffNames.Contraption.lilyPadEvocation)]
public class LilyPadEvocationBuff : BuffDefinition
{
    public static readonly VanillaBuffPropertyMeta<FrameTimer> PROP_TIMER = new("Timer");
    public static readonly VanillaBuffPropertyMeta<Vector3> PROP_SIZE_MULTIPLIER = new("SizeMultiplier");

    private const int TIME = 15;

    public LilyPadEvocationBuff(string nsp, string name) : base(nsp, name)
    {
        AddModifier(new Vector3Modifier(EngineEntityProps.SIZE, NumberOperator.Multiply, PROP_SIZE_MULTIPLIER, 0));
        AddModifier(new Vector3Modifier(EngineEntityProps.DISPLAY_SCALE, NumberOperator.Multiply, PROP_SIZE_MULTIPLIER, 0));
    }

    public override void PostAdd(Buff buff)
    {
        base.PostAdd(buff);
        buff.SetProperty(PROP_TIMER, new FrameTimer(TIME));
        UpdateMultiplier(buff);
    }

    public override void PostUpdate(Buff buff)
    {
        base.PostUpdate(buff);
        UpdateMultiplier(buff);
        buff.RunTimerOrRemove(PROP_TIMER);
    }

    private static void UpdateMultiplier(Buff buff)
    {
        if (buff.GetProperty(PROP_TIMER) is { } timer)
            buff.SetProperty(PROP_SIZE_MULTIPLIER, Vector3.One * timer.GetPassedPercentage());
    }
}
