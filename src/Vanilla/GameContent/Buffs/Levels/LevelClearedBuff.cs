namespace Lumo.Vanilla.GameContent.Buffs.Levels;

/// <summary>The ending of a boss stage: after it the level is won.</summary>
public abstract class LevelClearedBuff : CountdownBuffDefinition
{
    protected LevelClearedBuff(string nsp, string name, VanillaBuffPropertyMeta<int> timeoutProperty, int time)
        : base(nsp, name, timeoutProperty, time)
    {
        AddModifier(new BooleanModifier(LogicLevelProps.PAUSE_DISABLED, true, 0));
        AddModifier(new BooleanModifier(LogicStageProps.AUTO_COLLECT_ALL, true, 0));
    }

    protected override void Update(Buff buff, int remaining)
    {
        if (remaining <= 0)
            buff.Level.Clear();
        base.Update(buff, remaining);
    }
}
