namespace Lumo.Vanilla.GameContent.Buffs.Levels;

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
        if (!timer.RunToExpiredAndNotNull())
            return;
        timer!.ResetTime(MAX_THUNDER_TIMEOUT);
        buff.Level.Thunder();
    }
}
