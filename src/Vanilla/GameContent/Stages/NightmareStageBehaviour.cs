namespace Lumo.Vanilla.GameContent.Stages;

/// <summary>Two bosses, one after the other, out of the same bad dream.</summary>
public class NightmareStageBehaviour(StageDefinition stageDef) : BossStageBehaviour(stageDef)
{
    public const int BOSS_STATE_SLENDERMAN = 0;
    public const int BOSS_STATE_NIGHTMAREAPER_TRANSITION = 1;
    public const int BOSS_STATE_NIGHTMAREAPER = 2;

    private static readonly Vector3 eyePosition = new(620, 0, 300);

    public override void PostWave(LevelEngine level, int wave)
    {
        base.PostWave(level, wave);
        SpawnOmen(level, wave, VanillaEffectID.nightmareWatchingEye, eyePosition);
    }

    protected override void AfterFinalWaveUpdate(LevelEngine level)
    {
        base.AfterFinalWaveUpdate(level);
        StartBossTransitionUpdate<SlendermanTransitionBuff>(level);
    }

    protected override void BossFightWaveUpdate(LevelEngine level)
    {
        base.BossFightWaveUpdate(level);
        switch (GetBossState(level))
        {
            case BOSS_STATE_SLENDERMAN when !FightUpdate(level):
                DisableUIAndInput(level);
                level.StopMusic();
                SetBossState(level, BOSS_STATE_NIGHTMAREAPER_TRANSITION);
                level.AddBuff<NightmareaperTransitionBuff>();
                break;
            case BOSS_STATE_NIGHTMAREAPER_TRANSITION:
                ClearEnemies(level);
                EnterLevelEnemiesClearedState(level);
                StartTransitionUntilBossExists<NightmareaperTransitionBuff>(level, BeginSecondFight);
                break;
            case BOSS_STATE_NIGHTMAREAPER when !FightUpdate(level):
                StartAfterBossState(level, VanillaBossID.nightmareaper);
                break;
        }
    }

    protected override void AfterBossWaveUpdate(LevelEngine level)
    {
        base.AfterBossWaveUpdate(level);
        EndingUpdate<NightmareClearedBuff>(level, IsHostileBoss);
    }

    private void BeginSecondFight(LevelEngine level)
    {
        level.SetUIAndInputDisabled(false);
        SetBossState(level, BOSS_STATE_NIGHTMAREAPER);
        ExitLevelEnemiesClearedState(level);
    }
}
