namespace Lumo.Vanilla.GameContent.Buffs.Entities;

/// <summary>No new shield for now.</summary>
[AutoBuffDefinition(VanillaBuffNames.Entity.divineShieldCooldown)]
public class DivineShieldCooldownBuff(string nsp, string name) : BuffDefinition(nsp, name)
{
    public const float COOLDOWN_SECONDS = 5;

    public static readonly VanillaBuffPropertyMeta<FrameTimer> PROP_TIMER = new("timer");

    public override void PostAdd(Buff buff)
    {
        base.PostAdd(buff);
        buff.SetProperty(PROP_TIMER, TimerHelper.NewSecondTimer(COOLDOWN_SECONDS));
    }

    public override void PostUpdate(Buff buff)
    {
        base.PostUpdate(buff);
        buff.RunTimerOrRemove(PROP_TIMER);
    }
}
