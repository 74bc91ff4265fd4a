/*
 * Makes lightning and the stage moods that call for it. ThunderBuff is a single white flash that
 * counts itself down and goes. The two stage buffs do not remove themselves: they call Thunder on
 * their level at a fixed interval, one with an integer countdown, the other with a FrameTimer, and
 * the first also dims the light.
 */
namespace Lumo.Vanilla.GameContent.Buffs.Levels;

/// <summary>A flash over the whole lawn.</summary>
[AutoBuffDefinition(VanillaBuffNames.Level.thunder)]
public class ThunderBuff : BuffDefinition
{
    public const int MAX_TIMEOUT = 30;

    public static readonly VanillaBuffPropertyMeta<Color> PROP_LIGHT_BLEND = new("LightBlend");
    public static readonly VanillaBuffPropertyMeta<int> PROP_TIMEOUT = new("Timeout");

    public ThunderBuff(string nsp, string name) : base(nsp, name)
    {
        AddModifier(new ColorModifier(LogicAreaProps.BACKGROUND_LIGHT, PROP_LIGHT_BLEND, 0));
        AddModifier(new ColorModifier(LogicAreaProps.GLOBAL_LIGHT, PROP_LIGHT_BLEND, 0));
    }

    public override void PostAdd(Buff buff)
    {
        base.PostAdd(buff);
        buff.SetProperty(PROP_LIGHT_BLEND, Color.White);
        // The countdown must be filled here, since PostUpdate removes the buff as soon as it reads
        // zero or less.
        buff.SetProperty(PROP_TIMEOUT, MAX_TIMEOUT);
    }

    public override void PostUpdate(Buff buff)
    {
        base.PostUpdate(buff);
        // Count first, then colour, then removal, so the alpha always matches the steps left; 15
        // of 30 gives 0.5.
        var remaining = buff.CountDown(PROP_TIMEOUT);
        buff.SetProperty(PROP_LIGHT_BLEND, new Color(1, 1, 1, remaining / (float)MAX_TIMEOUT));
        if (remaining <= 0)
            buff.Remove();
    }
}

/// <summary>A thunderstorm that darkens the lawn.</summary>
[AutoBuffDefinition(VanillaBuffNames.Level.frankensteinStage)]
public class FrankensteinStageBuff : BuffDefinition
{
    public const int MAX_THUNDER_TIMEOUT = 150;
    /// <summary>
    /// Steps the darkening takes; PROP_TIME climbs to this and stays there.
    /// </summary>
    public const int MAX_TIME = 30;

    public static readonly VanillaBuffPropertyMeta<Color> PROP_LIGHT_MULTIPLIER = new("LightMultiplier");
    public static readonly VanillaBuffPropertyMeta<int> PROP_TIME = new("Time");
    public static readonly VanillaBuffPropertyMeta<int> PROP_THUNDER_TIMEOUT = new("ThunderTimeout");

    public FrankensteinStageBuff(string nsp, string name) : base(nsp, name) =>
        AddModifier(ColorModifier.Multiply(LogicAreaProps.GLOBAL_LIGHT, PROP_LIGHT_MULTIPLIER, 0));

    public override void PostAdd(Buff buff)
    {
        base.PostAdd(buff);
        buff.SetProperty(PROP_LIGHT_MULTIPLIER, Color.White);
        // A full interval passes before the first thunder.
        buff.SetProperty(PROP_THUNDER_TIMEOUT, MAX_THUNDER_TIMEOUT);
    }

    public override void PostUpdate(Buff buff)
    {
        base.PostUpdate(buff);
        if (buff.CountDown(PROP_THUNDER_TIMEOUT) <= 0)
        {
            buff.Level.Thunder();
            // Wound up again at once, or thunder would strike on every following update.
            buff.SetProperty(PROP_THUNDER_TIMEOUT, MAX_THUNDER_TIMEOUT);
        }

        var time = Math.Min(buff.GetProperty(PROP_TIME) + 1, MAX_TIME);
        buff.SetProperty(PROP_TIME, time);
        // Twice MAX_TIME in the divisor stops the dimming at half: step 15 gives 0.75, step 30
        // gives 0.5, and the cap on time keeps it there.
        buff.SetProperty(PROP_LIGHT_MULTIPLIER, LevelLight.Gray(1 - time / (2f * MAX_TIME)));
    }
}

/// <summary>
/// Calls thunder each time a 300-frame timer runs out, and leaves the light alone.
/// </summary>
[AutoBuffDefinition("red_dragon_stage")]
public class RedDragonStageBuff(string nsp, string name) : BuffDefinition(nsp, name)
{
    public const int MAX_THUNDER_TIMEOUT = 300;

    public static readonly VanillaBuffPropertyMeta<FrameTimer> PROP_THUNDER_TIMER = new("thunder_timer");

    public override void OnCreate(Buff buff)
    {
        base.OnCreate(buff);
        buff.SetProperty(PROP_THUNDER_TIMER, new FrameTimer(MAX_THUNDER_TIMEOUT));
    }

    public override void PostUpdate(Buff buff)
    {
        base.PostUpdate(buff);
        var timer = buff.GetProperty(PROP_THUNDER_TIMER);
        // A null timer also ends here, which is why the next line may use it without a check.
        if (!timer.RunToExpiredAndNotNull())
            return;
        // The timer is an object held by the property, so resetting it in place is enough and
        // nothing is written back.
        timer!.ResetTime(MAX_THUNDER_TIMEOUT);
        buff.Level.Thunder();
    }
}
