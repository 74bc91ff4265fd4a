namespace Lumo.Vanilla.GameContent.Stages;

/// <summary>A dragon over the ship. The fight begins when it has settled.</summary>
public class RedDragonStageBehaviour(StageDefinition stageDef) : BossStageBehaviour(stageDef)
{
    public override void PostWave(LevelEngine level, int wave)
    {
        base.PostWave(level, wave);
        if (wave > CHAPTER_HALF_WAVE && !level.HasBuff<RedDragonStageBuff>())
            level.AddBuff<RedDragonStageBuff>();
    }

    protected override void AfterFinalWaveUpdate(LevelEngine level)
    {
        base.AfterFinalWaveUpdate(level);
        if (level.EntityExists(static entity => IsAliveHostileBoss(entity) && entity.State == VanillaBossStates.IDLE))
            level.WaveState = VanillaLevelStates.STATE_BOSS_FIGHT;
        else if (!level.HasBuff<RedDragonTransitionBuff>())
            level.AddBuff<RedDragonTransitionBuff>();
    }

    protected override void BossFightWaveUpdate(LevelEngine level)
    {
        base.BossFightWaveUpdate(level);
        if (!FightUpdate(level))
            StartAfterBossState(level, VanillaBossID.redDragon);
    }

    protected override void AfterBossWaveUpdate(LevelEngine level)
    {
        base.AfterBossWaveUpdate(level);
        EndingUpdate<RedDragonClearedBuff>(level, IsAliveHostileBoss);
    }
}
