/*
 * Grows a new lily pad from nothing to full size in 15 frames. The timer base class runs the
 * clock, and UpdateMultiplier copies the share of time passed into one property.
 */
namespace Lumo.Vanilla.GameContent.Buffs.Contraptions;

/// <summary>A new leaf unfolds.</summary>
[AutoBuffDefinition(VanillaBuffNames.Contraption.lilyPadEvocation)]
public class LilyPadEvocationBuff : TimerBuffDefinition
{
    public static readonly VanillaBuffPropertyMeta<FrameTimer> PROP_TIMER = new("Timer");
    public static readonly VanillaBuffPropertyMeta<Vector3> PROP_SIZE_MULTIPLIER = new("SizeMultiplier");

    private const int TIME = 15;

    public LilyPadEvocationBuff(string nsp, string name) : base(nsp, name, PROP_TIMER, TIME)
    {
        // Both modifiers read the same property, so the size and the drawn scale grow in step.
        AddModifier(new Vector3Modifier(EngineEntityProps.SIZE, NumberOperator.Multiply, PROP_SIZE_MULTIPLIER, 0));
        AddModifier(new Vector3Modifier(EngineEntityProps.DISPLAY_SCALE, NumberOperator.Multiply, PROP_SIZE_MULTIPLIER, 0));
    }

    public override void PostAdd(Buff buff)
    {
        base.PostAdd(buff);
        // Sets the starting size right away, or the pad could show at another size before its
        // first update.
        UpdateMultiplier(buff);
    }

    public override void PostUpdate(Buff buff)
    {
        UpdateMultiplier(buff);
        base.PostUpdate(buff);
    }

    private static void UpdateMultiplier(Buff buff)
    {
        // After 3 of 15 frames the factor is 0.2.
        if (buff.GetProperty(PROP_TIMER) is { } timer)
            buff.SetProperty(PROP_SIZE_MULTIPLIER, Vector3.One * timer.GetPassedPercentage());
    }
}
