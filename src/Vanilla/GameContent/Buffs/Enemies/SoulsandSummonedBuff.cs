/*
 * Grows its bearer from nothing to full size over 15 frames and then removes itself. Both scale
 * modifiers read PROP_SCALE from the buff, so PostUpdate only has to rewrite that property.
 */
namespace Lumo.Vanilla.GameContent.Buffs.Enemies;

/// <summary>Grows out of the sand.</summary>
[AutoBuffDefinition(VanillaBuffNames.Enemy.soulsandSummoned)]
public class SoulsandSummonedBuff : BuffDefinition
{
    public static readonly VanillaBuffPropertyMeta<Vector3> PROP_SCALE = new("Scale");
    public static readonly VanillaBuffPropertyMeta<FrameTimer> PROP_TIMER = new("Timer");

    private const int TIME = 15;

    public SoulsandSummonedBuff(string nsp, string name) : base(nsp, name)
    {
        AddModifier(new Vector3Modifier(EngineEntityProps.SCALE, NumberOperator.Multiply, PROP_SCALE, 0));
        AddModifier(new Vector3Modifier(EngineEntityProps.DISPLAY_SCALE, NumberOperator.Multiply, PROP_SCALE, 0));
    }

    public override void PostAdd(Buff buff)
    {
        base.PostAdd(buff);
        // Starts at zero, because the first growth step is not written until PostUpdate runs.
        buff.SetProperty(PROP_SCALE, Vector3.Zero);
        buff.SetProperty(PROP_TIMER, new FrameTimer(TIME));
    }

    public override void PostUpdate(Buff buff)
    {
        base.PostUpdate(buff);
        if (buff.GetProperty(PROP_TIMER) is not { } timer)
            return;
        if (timer.RunToExpired())
            buff.Remove();
        // After 5 of the 15 frames the scale is a third on every axis. The frame that ends the
        // timer still writes its value after the removal.
        buff.SetProperty(PROP_SCALE, Vector3.One * timer.GetPassedPercentage());
    }
}
