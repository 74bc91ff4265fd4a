/*
 * Freezes an enemy's AI and shows gravel on its head until a timer runs out or the enemy dies.
 * OnCreate sets five seconds, and the static helpers let callers replace, reset or lengthen that
 * time.
 */
namespace Lumo.Vanilla.GameContent.Buffs.Enemies;

/// <summary>Cannot see, and waits until the gravel is gone.</summary>
[AutoBuffDefinition(VanillaBuffNames.Enemy.gravelOnFace)]
public class GravelOnFaceBuff : BuffDefinition
{
    public const float DEFAULT_SECONDS = 5;

    public static readonly VanillaBuffPropertyMeta<FrameTimer> PROP_TIMER = new("timer");

    public GravelOnFaceBuff(string nsp, string name) : base(nsp, name)
    {
        AddModelInsertion(LogicModelHelper.ANCHOR_HEAD, VanillaModelKeys.gravelOnFace, VanillaModelID.gravelOnFace);
        AddModifier(new BooleanModifier(VanillaEntityProps.AI_FROZEN, true, 0));
    }

    public override void OnCreate(Buff buff)
    {
        base.OnCreate(buff);
        SetTimer(buff, TimerHelper.NewSecondTimer(DEFAULT_SECONDS));
    }

    public override void PostUpdate(Buff buff)
    {
        base.PostUpdate(buff);
        // The death check follows only if the timer call returns true, so a buff that has just run
        // out is not removed twice.
        if (buff.RunTimerOrRemove(PROP_TIMER) && buff.GetEntity() is { IsDead: true })
            buff.Remove();
    }

    public static FrameTimer? GetTimer(Buff buff) => buff.GetProperty(PROP_TIMER);
    public static void SetTimer(Buff buff, FrameTimer? value) => buff.SetProperty(PROP_TIMER, value);
    /// <summary>
    /// Without a timer this does nothing. It sets the time outright, so it can also shorten it,
    /// whereas MaxTime goes through LengthenTimer.
    /// </summary>
    public static void ResetTime(Buff buff, int frames) => GetTimer(buff)?.ResetTime(frames);
    public static void MaxTime(Buff buff, int frames) => buff.LengthenTimer(PROP_TIMER, frames);
}
