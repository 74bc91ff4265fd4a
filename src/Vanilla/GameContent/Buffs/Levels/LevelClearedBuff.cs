namespace Lumo.Vanilla.GameContent.Buffs.Levels;

/// <summary>The ending of a boss stage: after it the level is won.</summary>
public abstract class LevelClearedBuff : BuffDefinition
{
    private readonly VanillaBuffPropertyMeta<int> timeoutProperty;
    private readonly int time;

    protected LevelClearedBuff(string nsp, string name, VanillaBuffPropertyMeta<int> timeoutProperty, int time) : base(nsp, name)
    {
        this.timeoutProperty = timeoutProperty;
        this.time = time;
        AddModifier(new BooleanModifier(LogicLevelProps.PAUSE_DISABLED, true, 0));
        AddModifier(new BooleanModifier(LogicStageProps.AUTO_COLLECT_ALL, true, 0));
    }

    public override void PostAdd(Buff buff)
    {
        base.PostAdd(buff);
        buff.SetProperty(timeoutProperty, time);
    }

    public override void PostUpdate(Buff buff)
    {
        base.PostUpdate(buff);
        Update(buff, buff.CountDown(timeoutProperty));
    }

    protected virtual void Update(Buff buff, int remaining)
    {
        if (remaining > 0)
            return;
        buff.Level.Clear();
        buff.Remove();
    }
}
