namespace Lumo.Vanilla.GameContent.Buffs;

/// <summary>
/// A buff that goes by itself after a number of ticks, which it counts down. Without a time of its own, whoever adds it says how many.
/// </summary>
public abstract class CountdownBuffDefinition(string nsp, string name, PropertyMeta<int> timeout, int time = 0) : BuffDefinition(nsp, name)
{
    public override void PostAdd(Buff buff)
    {
        base.PostAdd(buff);
        if (time > 0)
            buff.SetProperty(timeout, time);
    }

    public override void PostUpdate(Buff buff)
    {
        base.PostUpdate(buff);
        Update(buff, buff.CountDown(timeout));
    }

    /// <summary>One of its ticks; in the last, nothing remains.</summary>
    protected virtual void Update(Buff buff, int remaining)
    {
        if (remaining <= 0)
            buff.Remove();
    }
}
