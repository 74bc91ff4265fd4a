namespace Lumo.Vanilla.GameContent.Stages;

/// <summary>A giant that has to be beaten, and then once more.</summary>
public class GiantStageBehaviour(StageDefinition stageDef) : BossStageBehaviour(stageDef)
{
    public const int BOSS_STATE_PHASE1_2 = 0;
    public const int BOSS_STATE_PHASE3_TRANSITION = 1;
    public const int BOSS_STATE_PHASE3 = 2;

    private static readonly Vector3 universePosition = new(620, 0, 300);

    public override void PostWave(LevelEngine level, int wave)
    {
        base.PostWave(level, wave);
        SpawnOmen(level, wave, VanillaEffectID.spiritUniverse, universePosition);
    }

    protected override void AfterFinalWaveUpdate(LevelEngine level)
    {
        base.AfterFinalWaveUpdate(level);
        StartBossTransitionUpdate<TheGiantTransitionBuff>(level);
    }

    protected override void BossFightWaveUpdate(LevelEngine level)
    {
        base.BossFightWaveUpdate(level);
        switch (GetBossState(level))
        {
            case BOSS_STATE_PHASE1_2:
                WaveStageBehaviour.SetHighWave(level, HasGiantInPhase(level, TheGiant.PHASE_2));
                if (FightUpdate(level))
                    break;
                level.StopMusic();
                SetBossState(level, BOSS_STATE_PHASE3_TRANSITION);
                break;
            case BOSS_STATE_PHASE3_TRANSITION:
                ClearEnemies(level);
                EnterLevelEnemiesClearedState(level);
                if (!HasGiantInPhase(level, TheGiant.PHASE_3))
                    break;
                level.PlayMusic(VanillaMusicID.mausoleumBoss2);
                SetBossState(level, BOSS_STATE_PHASE3);
                ExitLevelEnemiesClearedState(level);
                break;
            case BOSS_STATE_PHASE3 when !FightUpdate(level):
                StartAfterBossState(level, VanillaBossID.theGiant);
                break;
        }
    }

    protected override void AfterBossWaveUpdate(LevelEngine level)
    {
        base.AfterBossWaveUpdate(level);
        EndingUpdate<TheGiantClearedBuff>(level, IsAliveHostileBoss);
    }

    private static bool HasGiantInPhase(LevelEngine level, int phase) => level.EntityExists(
        entity => entity.IsEntityOf(VanillaBossID.theGiant) && entity.IsHostileEntity() && !entity.IsDead && TheGiant.GetPhase(entity) == phase);
}
