/*
 * Darkens the level or changes its sky by altering light, background tint or the time of day. The
 * two darkness buffs work out a grey multiplier from their countdown on each update, and their
 * modifier applies it to the global light. The two night buffs have no countdown: one shows a tint
 * set from outside, the other a fixed override.
 */
namespace Lumo.Vanilla.GameContent.Buffs.Levels;

/// <summary>The sun goes out for a while.</summary>
[AutoBuffDefinition(VanillaBuffNames.Level.taintedSun)]
public class TaintedSunBuff : BuffDefinition
{
    public const int MAX_TIMEOUT = 330;
    public const int FADE_MAX_TIMEOUT = 30;

    public static readonly VanillaBuffPropertyMeta<Color> PROP_LIGHT_MULTIPLIER = new("LightMultiplier");
    public static readonly VanillaBuffPropertyMeta<int> PROP_TIMEOUT = new("Timeout");

    public TaintedSunBuff(string nsp, string name) : base(nsp, name) =>
        AddModifier(ColorModifier.Multiply(LogicAreaProps.GLOBAL_LIGHT, PROP_LIGHT_MULTIPLIER, 0));

    public override void PostAdd(Buff buff)
    {
        base.PostAdd(buff);
        buff.SetProperty(PROP_LIGHT_MULTIPLIER, Color.Black);
        // Set on adding, so a timeout given to the buff beforehand is overwritten.
        buff.SetProperty(PROP_TIMEOUT, MAX_TIMEOUT);
    }

    public override void PostUpdate(Buff buff)
    {
        base.PostUpdate(buff);
        var remaining = buff.CountDown(PROP_TIMEOUT);
        // Above 30 the result is below zero and is clamped to black. Only the last 30 frames bring
        // the light back: 15 left gives 0.5, and 0 left gives full light.
        buff.SetProperty(PROP_LIGHT_MULTIPLIER, LevelLight.Gray(Math.Clamp(1 - remaining / (float)FADE_MAX_TIMEOUT, 0, 1)));
        if (remaining <= 0)
            buff.Remove();
    }
}

/// <summary>The reaper brings the night with him.</summary>
[AutoBuffDefinition(VanillaBuffNames.Level.nightmareaperDarkness)]
public class NightmareaperDarknessBuff : BuffDefinition
{
    public const float MAX_DARKNESS = 1;
    public const int FADE_TIME = 30;

    public static readonly VanillaBuffPropertyMeta<Color> PROP_LIGHT_MULTIPLIER = new("LightMultiplier");
    public static readonly VanillaBuffPropertyMeta<int> PROP_TIME = new("Time");
    /// <summary>
    /// Not given a value here, so whoever adds the buff has to set the duration.
    /// </summary>
    public static readonly VanillaBuffPropertyMeta<int> PROP_TIMEOUT = new("Timeout");

    public NightmareaperDarknessBuff(string nsp, string name) : base(nsp, name) =>
        AddModifier(ColorModifier.Multiply(LogicAreaProps.GLOBAL_LIGHT, PROP_LIGHT_MULTIPLIER, 0));

    public override void PostAdd(Buff buff)
    {
        base.PostAdd(buff);
        // Starts at full light, since this darkness fades in where the tainted sun's is sudden.
        buff.SetProperty(PROP_LIGHT_MULTIPLIER, Color.White);
    }

    public override void PostUpdate(Buff buff)
    {
        base.PostUpdate(buff);
        var remaining = buff.CountDown(PROP_TIMEOUT);
        var time = buff.GetProperty(PROP_TIME) + 1;
        buff.SetProperty(PROP_TIME, time);
        // The smaller of time passed and time left makes both fades: 15 frames after the start or
        // before the end it is 0.5, and from 30 on it is 1 or more, which the clamp below turns to
        // black. MAX_DARKNESS being a float keeps the division from being an integer one.
        var darkness = MAX_DARKNESS * Math.Min(time, remaining) / FADE_TIME;
        buff.SetProperty(PROP_LIGHT_MULTIPLIER, LevelLight.Gray(Math.Clamp(1 - darkness, 0, 1)));
        if (remaining <= 0)
            buff.Remove();
    }

    /// <summary>
    /// Leaves just the fade-out. During the fade-in the time passed is still the smaller number, so
    /// the light does not jump.
    /// </summary>
    public static void CancelDarkness(Buff buff) => buff.SetProperty(PROP_TIMEOUT, FADE_TIME);
}

/// <summary>Behind the lawn shows another sky.</summary>
[AutoBuffDefinition(VanillaBuffNames.Level.spiritUniverseNight)]
public class SpiritUniverseNightBuff : BuffDefinition
{
    public static readonly VanillaBuffPropertyMeta<Color> PROP_BACKGROUND_TINT_MULTIPLIER = new("background_tint_multiplier");

    public SpiritUniverseNightBuff(string nsp, string name) : base(nsp, name) =>
        AddModifier(ColorModifier.Multiply(LogicAreaProps.BACKGROUND_TINT, PROP_BACKGROUND_TINT_MULTIPLIER, 0));

    /// <summary>
    /// The tint comes from the caller, who must call again for each step of a fade.
    /// </summary>
    public static void SetBackgroundLightMultiplier(Buff buff, Color value) => buff.SetProperty(PROP_BACKGROUND_TINT_MULTIPLIER, value);
}

[AutoBuffDefinition(VanillaBuffNames.Level.skywardNight)]
public class SkywardNightBuff : BuffDefinition
{
    /// <summary>
    /// Set replaces the level's own value, whatever it was.
    /// </summary>
    public SkywardNightBuff(string nsp, string name) : base(nsp, name) =>
        AddModifier(new IntModifier(LogicLevelProps.DAY_NIGHT_CYCLE_OVERRIDE, IntegerOperator.Set, LogicDayNightCycles.NIGHT, 0));
}
