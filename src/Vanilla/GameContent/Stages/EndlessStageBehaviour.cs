namespace Lumo.Vanilla.GameContent.Stages;

/// <summary>After the last wave of a round, a short rest, a save, and new enemies.</summary>
public partial class EndlessStageBehaviour : StageBehaviour
{
    public const string PROP_REGION = "endless_stage";

    [LevelPropertyRegistry(PROP_REGION)]
    public static readonly VanillaLevelPropertyMeta<FrameTimer> PROP_ROUND_TIMER = new("RoundTimer");

    private const int FINAL_WAVE_TIME = 1800;
    private const int INTERLUDE_TIME = 150;
    private const int ADVICE_TIME = 150;

    public EndlessStageBehaviour(StageDefinition stageDef) : base(stageDef) =>
        stageDef.AddTrigger(LevelCallbacks.POST_WAVE_FINISHED, static (param, _) => UpdateRecord(param.level));

    public override void Start(LevelEngine level)
    {
        base.Start(level);
        if (level.CurrentFlag == 0)
            level.ShowAdvice(LogicStrings.CONTEXT_ADVICE, VanillaStrings.ADVICE_HOW_MANY_ROUNDS, 1, ADVICE_TIME);
    }

    public override void Update(LevelEngine level)
    {
        base.Update(level);
        switch (level.WaveState)
        {
            case VanillaLevelStates.STATE_FINAL_WAVE: FinalWaveUpdate(level); break;
            case VanillaLevelStates.STATE_AFTER_FINAL_WAVE: AfterFinalWaveUpdate(level); break;
        }
    }

    public override void PostWave(LevelEngine level, int wave)
    {
        base.PostWave(level, wave);
        if (level.IsFinalWave(wave))
            GetOrCreateRoundTimer(level).ResetTime(FINAL_WAVE_TIME);
    }

    protected virtual void FinalWaveUpdate(LevelEngine level)
    {
        var timer = GetOrCreateRoundTimer(level);
        if (!timer.RunToExpired() && !level.HasNoAliveEnemy())
            return;
        level.PostWaveFinished(level.CurrentWave);
        level.WaveState = VanillaLevelStates.STATE_AFTER_FINAL_WAVE;
        timer.ResetTime(INTERLUDE_TIME);
        level.PlaySound(VanillaSoundID.hugeWave);
        level.ShowAdvice(LogicStrings.CONTEXT_ADVICE, VanillaStrings.ADVICE_MORE_ENEMIES_APPROACHING, 1000, ADVICE_TIME);
    }

    protected virtual void AfterFinalWaveUpdate(LevelEngine level)
    {
        var timer = GetOrCreateRoundTimer(level);
        if (timer.Frame == 1)
        {
            // Saved just before the end of the rest, so that the saved level begins its round at once. If that fails, so does this tick, and the
            // round ends when the player has answered.
            timer.Run();
            level.SaveStateData();
        }

        if (!timer.RunToExpired())
            return;
        level.StopLevel();
        level.SetEnemyPool(GenerateEnemyPool(level, level.CurrentFlag));
        level.CurrentWave = 0;
        level.HideAdvice();
        level.BeginLevel();
    }

    internal static void UpdateRecord(LevelEngine level)
    {
        if (level.IsEndless() && Global.Saves.GetStat(LogicStats.CATEGORY_MAX_ENDLESS_FLAGS, level.StageID) < level.CurrentFlag)
            Global.Saves.SetStat(LogicStats.CATEGORY_MAX_ENDLESS_FLAGS, level.StageID, level.CurrentFlag);
    }

    public static FrameTimer GetOrCreateRoundTimer(LevelEngine level)
    {
        if (GetRoundTimer(level) is { } existing)
            return existing;
        var timer = new FrameTimer(FINAL_WAVE_TIME);
        SetRoundTimer(level, timer);
        return timer;
    }

    public static FrameTimer? GetRoundTimer(LevelEngine level) => level.GetProperty(PROP_ROUND_TIMER);
    public static void SetRoundTimer(LevelEngine level, FrameTimer? value) => level.SetProperty(PROP_ROUND_TIMER, value);
}
