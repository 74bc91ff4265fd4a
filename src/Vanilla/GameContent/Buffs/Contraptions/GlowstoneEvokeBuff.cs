/*
 * Flares a light up and lets it shrink and fade over 15 frames. The timer base class runs the
 * clock, and UpdateMultipliers turns the share of time left into the two properties that the
 * modifiers read.
 */
namespace Lumo.Vanilla.GameContent.Buffs.Contraptions;

/// <summary>A flash ten times as wide as its light.</summary>
[AutoBuffDefinition(VanillaBuffNames.Contraption.glowstoneEvoke)]
public class GlowstoneEvokeBuff : TimerBuffDefinition
{
    public static readonly VanillaBuffPropertyMeta<FrameTimer> PROP_TIMER = new("Timer");
    public static readonly VanillaBuffPropertyMeta<Vector3> PROP_RANGE_MULTIPLIER = new("RangeMultiplier");
    public static readonly VanillaBuffPropertyMeta<Color> PROP_COLOR_MULTIPLIER = new("ColorMultiplier");

    private const int TIME = 15;
    private const float MAX_RANGE_MULTIPLIER = 10;

    public GlowstoneEvokeBuff(string nsp, string name) : base(nsp, name, PROP_TIMER, TIME)
    {
        AddModifier(new Vector3Modifier(LogicEntityProps.LIGHT_RANGE, NumberOperator.Multiply, PROP_RANGE_MULTIPLIER, 0));
        // Despite the property's name, blending with One and One adds the colour to the light
        // instead of multiplying it.
        AddModifier(new ColorModifier(LogicEntityProps.LIGHT_COLOR, BlendOperator.One, BlendOperator.One, PROP_COLOR_MULTIPLIER, 0));
    }

    public override void PostAdd(Buff buff)
    {
        base.PostAdd(buff);
        // Writes the values at once, so the flash does not wait for the first update.
        UpdateMultipliers(buff);
    }

    public override void PostUpdate(Buff buff)
    {
        UpdateMultipliers(buff);
        base.PostUpdate(buff);
    }

    private static void UpdateMultipliers(Buff buff)
    {
        if (buff.GetProperty(PROP_TIMER) is not { } timer)
            return;
        var remaining = timer.GetTimeoutPercentage();
        // With all the time left the range is multiplied by 10, with half of it by 5.
        buff.SetProperty(PROP_RANGE_MULTIPLIER, Vector3.One * (MAX_RANGE_MULTIPLIER * remaining));
        buff.SetProperty(PROP_COLOR_MULTIPLIER, new Color(remaining, remaining, remaining, remaining));
    }
}
