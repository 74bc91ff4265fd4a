namespace Lumo.Vanilla.GameContent.Buffs;

/// <summary>A buff that goes by itself after a number of ticks, which it counts down.</summary>
public abstract class CountdownBuffDefinition(string nsp, string name, PropertyMeta<int> timeout, int time) : BuffDefinition(nsp, name)
{
    public override void PostAdd(Buff buff)
    {
        base.PostAdd(buff);
        buff.SetProperty(timeout, time);
    }

    public override void PostUpdate(Buff buff)
    {
        base.PostUpdate(buff);
        if (buff.CountDown(timeout) <= 0)
            buff.Remove();
    }
}
