namespace Lumo.Vanilla.GameContent.Buffs.Levels;

/// <summary>A moment of peace before the boss.</summary>
[AutoBuffDefinition(VanillaBuffNames.Level.battleRespite)]
public class BattleRespiteBuff : BuffDefinition
{
    public BattleRespiteBuff(string nsp, string name) : base(nsp, name)
    {
        AddModifier(new BooleanModifier(LogicStageProps.AUTO_COLLECT_ALL, true, 0));
        AddModifier(new BooleanModifier(LogicStageProps.NO_ENERGY, true, 0));
        AddModifier(new BooleanModifier(LogicLevelProps.ALL_ENEMIES_CLEARED, true, 0));
        AddModifier(new BooleanModifier(LogicLevelProps.PAUSE_DISABLED, true, 0));
    }
}

[AutoBuffDefinition(VanillaBuffNames.Level.pagodaBranchLevel)]
public class PagodaBranchLevelBuff : BuffDefinition
{
    public PagodaBranchLevelBuff(string nsp, string name) : base(nsp, name) =>
        AddModifier(new FloatModifier(LogicLevelProps.SPAWN_POINTS_MUTLIPLIER, NumberOperator.AddMultiple, 2, 0));
}

[AutoBuffDefinition(VanillaBuffNames.Level.greedyVacuum)]
public class GreedyVacuumBuff : BuffDefinition
{
    public GreedyVacuumBuff(string nsp, string name) : base(nsp, name)
    {
        AddModifier(new BooleanModifier(LogicStageProps.AUTO_COLLECT_ENERGY, true, 0));
        AddModifier(new BooleanModifier(LogicStageProps.AUTO_COLLECT_STARSHARD, true, 0));
    }
}

/// <summary>Starshards become fists.</summary>
[AutoBuffDefinition(VanillaBuffNames.Level.sorcerersScrollStarshard)]
public class SorcerersScrollStarshardBuff : BuffDefinition
{
    public SorcerersScrollStarshardBuff(string nsp, string name) : base(nsp, name)
    {
        AddModifier(new SpriteReferenceModifier(LogicAreaProps.STARSHARD_ICON, SetOperator.Set, VanillaSprites.combat));
        AddModifier(new NamespaceIDModifier(LogicLevelProps.STARSHARD_HELD_TYPE, SetOperator.Set, VanillaHeldTypes.combat, 0));
    }
}

/// <summary>The spawners take a breath before they let anybody out.</summary>
[AutoBuffDefinition(VanillaBuffNames.Level.delayedSpawnerTrigger)]
public class DelayedSpawnerTriggerBuff : BuffDefinition
{
    public const int MAX_TIMEOUT = 60;

    public static readonly VanillaBuffPropertyMeta<FrameTimer> PROP_TIMER = new("Timer");

    public DelayedSpawnerTriggerBuff(string nsp, string name) : base(nsp, name) =>
        AddModifier(new BooleanModifier(LogicLevelProps.ASSUME_HAS_ENEMIES, true, 0));

    public override void PostAdd(Buff buff)
    {
        base.PostAdd(buff);
        buff.SetProperty(PROP_TIMER, new FrameTimer(MAX_TIMEOUT));
    }

    public override void PostUpdate(Buff buff)
    {
        base.PostUpdate(buff);
        if (buff.GetProperty(PROP_TIMER) is { Expired: false } timer)
        {
            timer.Run();
            return;
        }

        foreach (var spawner in buff.Level.FindEntities(VanillaObstacleID.monsterSpawner))
            MonsterSpawner.Trigger(spawner);
        buff.Remove();
    }
}
