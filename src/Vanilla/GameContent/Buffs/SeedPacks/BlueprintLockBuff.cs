/*
 * Disables a blueprint with the locked error and shows a lock model on it until a 30-second timer
 * has run. The constant is in seconds, and TimerHelper turns it into a FrameTimer.
 */
namespace Lumo.Vanilla.GameContent.Buffs.SeedPacks;

/// <summary>Chained up for half a minute.</summary>
[AutoBuffDefinition("blueprint_lock")]
public class BlueprintLockBuff : BuffDefinition
{
    public const float LOCK_TIME_SECONDS = 30;

    public static readonly VanillaBuffPropertyMeta<FrameTimer> PROP_TIMER = new("timer");

    public BlueprintLockBuff(string nsp, string name) : base(nsp, name)
    {
        AddModifier(new NamespaceIDModifier(EngineSeedProps.DISABLE_ID, SetOperator.Set, VanillaBlueprintErrors.locked, 0));
        AddModelInsertion(LogicModelHelper.ANCHOR_CENTER, VanillaModelKeys.blueprintLock, VanillaModelID.blueprintLock);
    }

    public override void OnCreate(Buff buff)
    {
        base.OnCreate(buff);
        // Set at creation, so the timer is there before any update runs it, and SetTimer can still
        // put another in its place.
        SetTimer(buff, TimerHelper.NewSecondTimer(LOCK_TIME_SECONDS));
    }

    public override void PostUpdate(Buff buff)
    {
        base.PostUpdate(buff);
        buff.RunTimerOrRemove(PROP_TIMER);
    }

    public static FrameTimer? GetTimer(Buff buff) => buff.GetProperty(PROP_TIMER);
    public static void SetTimer(Buff buff, FrameTimer? value) => buff.SetProperty(PROP_TIMER, value);
}
