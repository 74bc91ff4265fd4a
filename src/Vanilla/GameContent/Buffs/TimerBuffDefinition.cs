namespace Lumo.Vanilla.GameContent.Buffs;

/// <summary>A buff that goes by itself when its timer is over.</summary>
public abstract class TimerBuffDefinition(string nsp, string name, PropertyMeta<FrameTimer> timer, int time) : BuffDefinition(nsp, name)
{
    public override void PostAdd(Buff buff)
    {
        base.PostAdd(buff);
        buff.SetProperty(timer, new FrameTimer(time));
    }

    public override void PostUpdate(Buff buff)
    {
        base.PostUpdate(buff);
        buff.RunTimerOrRemove(timer);
    }
}
