namespace Lumo.Vanilla.GameContent.Stages;

/// <summary>After the last wave comes a boss, and the last wave comes again and again until it is beaten.</summary>
public abstract partial class BossStageBehaviour(StageDefinition stageDef) : StageBehaviour(stageDef)
{
    public const string PROP_REGION = "boss_stage";

    [LevelPropertyRegistry(PROP_REGION)]
    public static readonly VanillaLevelPropertyMeta<int> FIELD_BOSS_PHASE = new("BossPhase");

    public override void Update(LevelEngine level)
    {
        base.Update(level);
        switch (level.WaveState)
        {
            case VanillaLevelStates.STATE_FINAL_WAVE: FinalWaveUpdate(level); break;
            case VanillaLevelStates.STATE_AFTER_FINAL_WAVE: AfterFinalWaveUpdate(level); break;
            case VanillaLevelStates.STATE_BOSS_FIGHT: BossFightWaveUpdate(level); break;
            case VanillaLevelStates.STATE_AFTER_BOSS: AfterBossWaveUpdate(level); break;
        }
    }

    protected virtual void FinalWaveUpdate(LevelEngine level)
    {
        if (level.HasNoAliveEnemy())
            StartAfterFinalWave(level);
    }

    protected virtual void StartAfterFinalWave(LevelEngine level)
    {
        level.WaveState = VanillaLevelStates.STATE_AFTER_FINAL_WAVE;
        level.PostWaveFinished(level.CurrentWave);
    }

    protected virtual void AfterFinalWaveUpdate(LevelEngine level) { }
    protected virtual void BossFightWaveUpdate(LevelEngine level) => WaveStageBehaviour.SetHighWave(level, true);
    protected virtual void AfterBossWaveUpdate(LevelEngine level) { }

    /// <summary>Lets a buff bring the boss in, and begins the fight when it is there.</summary>
    protected void StartBossTransitionUpdate<TBuff>(LevelEngine level) where TBuff : BuffDefinition =>
        StartTransitionUntilBossExists<TBuff>(level, static level => level.WaveState = VanillaLevelStates.STATE_BOSS_FIGHT);

    protected void StartTransitionUntilBossExists<TBuff>(LevelEngine level, Action<LevelEngine> onBossExists) where TBuff : BuffDefinition
    {
        if (level.EntityExists(IsAliveHostileBoss))
            onBossExists(level);
        else if (!level.HasBuff<TBuff>())
            level.AddBuff<TBuff>();
    }

    /// <summary>A tick of the fight. False when no boss is left.</summary>
    protected bool FightUpdate(LevelEngine level)
    {
        if (!level.EntityExists(IsAliveHostileBoss))
            return false;
        RunBossWave(level);
        return true;
    }

    /// <summary>The end of a fight. In the story a last scene follows, later only the reward.</summary>
    protected void StartAfterBossState(LevelEngine level, NamespaceID bossID)
    {
        level.WaveState = VanillaLevelStates.STATE_AFTER_BOSS;
        level.StopMusic();
        if (level.IsFirstAdventure())
            DisableUIAndInput(level);
        else
            SpawnClearPickup(level, level.FindFirstEntity(bossID));
    }

    /// <summary>Plays the story's last scene, once the boss is gone as far as it must be.</summary>
    protected void EndingUpdate<TBuff>(LevelEngine level, Func<Entity, bool> delays) where TBuff : BuffDefinition
    {
        ClearEnemies(level);
        EnterLevelEnemiesClearedState(level);
        if (level.IsFirstAdventure() && !level.IsCleared && !level.HasBuff<TBuff>() && !level.EntityExists(delays))
            level.AddBuff<TBuff>();
    }

    public static int GetBossState(LevelEngine level) => level.GetProperty(FIELD_BOSS_PHASE);
    public static void SetBossState(LevelEngine level, int value) => level.SetProperty(FIELD_BOSS_PHASE, value);
}
