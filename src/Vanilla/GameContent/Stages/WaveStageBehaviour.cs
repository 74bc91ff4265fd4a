/*
 * Drives the waves of a level as a state machine over WaveState, with one timer that serves the
 * first countdown, the gaps between waves and the warning before a huge one. When it runs out,
 * NextWaveOrHugeWave either starts the warning or goes to NextWave, which rearms the timer, clears
 * the recorded health and enters the final state at the last wave. PostEnemySpawned adds up the
 * health of what spawns, and CheckWaveAdvancement compares the remaining health with it to shorten
 * the wait. Start has to run first, because the later steps reset its timer and don't create one.
 */
namespace Lumo.Vanilla.GameContent.Stages;

/// <summary>The heart of most stages: a countdown, waves on a timer, a warning before each huge one, and the last.</summary>
public partial class WaveStageBehaviour(StageDefinition stageDef) : StageBehaviour(stageDef)
{
    public const int STATE_NOT_STARTED = VanillaLevelStates.STATE_NOT_STARTED;
    public const int STATE_STARTED = VanillaLevelStates.STATE_STARTED;
    public const int STATE_HUGE_WAVE_APPROACHING = VanillaLevelStates.STATE_HUGE_WAVE_APPROACHING;
    public const int STATE_FINAL_WAVE = VanillaLevelStates.STATE_FINAL_WAVE;
    public const int STATE_AFTER_FINAL_WAVE = VanillaLevelStates.STATE_AFTER_FINAL_WAVE;
    public const int STATE_BOSS_FIGHT = VanillaLevelStates.STATE_BOSS_FIGHT;
    public const int STATE_BOSS_FIGHT_2 = VanillaLevelStates.STATE_BOSS_FIGHT_2;
    public const int STATE_AFTER_BOSS = VanillaLevelStates.STATE_AFTER_BOSS;

    private const int ADVANCE_CHECK_INTERVAL = 15;
    private const int ADVANCED_WAVE_TIME = 30;
    private const int HUGE_WAVE_WARNING_TIME = 180;
    private const int FINAL_WAVE_EVENT_DELAY = 60;

    /// <summary>
    /// When off, a huge wave comes without its flag zombie, but its event still runs.
    /// </summary>
    public bool SpawnFlagZombie { get; set; } = true;
    /// <summary>
    /// When off, the last wave still enters the final state, but no event timer is set and no final
    /// wave callback runs.
    /// </summary>
    public bool HasFinalWave { get; set; } = true;

    public override void Start(LevelEngine level)
    {
        base.Start(level);
        // Flag 0 uses the first wave time; from flag 1 on, the time for a continued level counts.
        var seconds = level.CurrentFlag < 1 ? level.GetFirstWaveTime() : level.GetContinutedFirstWaveTime();
        SetWaveTimer(level, new FrameTimer(level.GetSecondTicks(seconds)));
        level.WaveState = STATE_NOT_STARTED;
    }

    public override void Update(LevelEngine level)
    {
        base.Update(level);
        // States without a case here, such as the boss fight, run no wave logic in this method;
        // the music and the game over check go on regardless.
        switch (level.WaveState)
        {
            case STATE_NOT_STARTED: NotStartedUpdate(level); break;
            case STATE_STARTED: StartedUpdate(level); break;
            case STATE_HUGE_WAVE_APPROACHING: HugeWaveApproachingUpdate(level); break;
            case STATE_FINAL_WAVE: FinalWaveUpdate(level); break;
        }

        UpdateHighWaveWeight(level);
        level.CheckGameOver();
    }

    public override void PrepareForBattle(LevelEngine level)
    {
        base.PrepareForBattle(level);
        level.AreaDefinition.PrepareForBattle(level);
        // Carts are refreshed only before the first flag, so those lost later stay lost in this
        // method.
        if (!level.HasNoCarts() && level.CurrentFlag <= 0)
            level.RefreshCarts();
    }

    public override void PostHugeWaveEvent(LevelEngine level)
    {
        base.PostHugeWaveEvent(level);
        if (!level.IgnoreHugeWaveEvent())
            level.AreaDefinition.PostHugeWaveEvent(level);
    }

    public override void PostFinalWaveEvent(LevelEngine level)
    {
        base.PostFinalWaveEvent(level);
        level.AreaDefinition.PostFinalWaveEvent(level);
    }

    public override void PostEnemySpawned(Entity entity)
    {
        base.PostEnemySpawned(entity);
        // Main armour counts as health here and in CheckEnemiesRemainedHealth; both have to agree,
        // or the share that is left would be wrong.
        AddWaveMaxHealth(entity.Level, entity.GetMaxHealth() + (entity.GetMainArmor()?.GetMaxHealth() ?? 0));
    }

    protected virtual void NotStartedUpdate(LevelEngine level)
    {
        if (!GetWaveTimer(level).RunToExpiredAndNotNull())
            return;
        level.PlaySound(VanillaSoundID.awooga);
        // Set before the wave is chosen, because that call may move the state on to the warning or
        // the final wave, and this line would overwrite it.
        level.WaveState = STATE_STARTED;
        level.LevelProgressVisible = true;
        NextWaveOrHugeWave(level);
    }

    protected virtual void StartedUpdate(LevelEngine level) => RunWaveTimer(level);

    protected virtual void HugeWaveApproachingUpdate(LevelEngine level)
    {
        if (!GetWaveTimer(level).RunToExpiredAndNotNull())
            return;
        level.PlaySound(VanillaSoundID.siren);
        level.WaveState = STATE_STARTED;
        // Comes after the state is set, since NextWave may replace it with the final one. The flag
        // zombie follows, so that its health is added after the reset and belongs to the new wave.
        NextWave(level);
        if (SpawnFlagZombie)
            level.SpawnFlagZombie();
        level.RunHugeWaveEvent();
    }

    protected virtual void FinalWaveUpdate(LevelEngine level)
    {
        // This also skips the calming of the music below.
        if (!HasFinalWave)
            return;
        // The event comes once: the timer goes with it.
        if (GetFinalWaveEventTimer(level).RunToExpiredAndNotNull())
        {
            SetFinalWaveEventTimer(level, null);
            level.RunFinalWaveEvent();
        }

        // In this state no new wave judges the flag again, so it is taken back here once the last
        // living enemy is gone.
        if (IsHighWave(level) && level.HasNoAliveEnemy())
            SetHighWave(level, false);
    }

    public void RunWaveTimer(LevelEngine level)
    {
        // Checked before the timer runs, so a shortened wait already counts down in this tick.
        CheckWaveAdvancement(level);
        if (GetWaveTimer(level).RunToExpiredAndNotNull())
            NextWaveOrHugeWave(level);
    }

    /// <summary>Brings the next wave forward once the present one is nearly beaten.</summary>
    public void CheckWaveAdvancement(LevelEngine level)
    {
        // Looks only at each interval of 15 ticks, and not when 30 ticks or fewer are left, as
        // setting the timer to 30 would then delay the wave.
        if (GetWaveTimer(level) is not { } timer || !timer.PassedInterval(ADVANCE_CHECK_INTERVAL) || timer.Frame <= ADVANCED_WAVE_TIME)
            return;
        if (level.HasNoAliveEnemy())
        {
            timer.Frame = ADVANCED_WAVE_TIME;
            return;
        }

        // Before a huge wave, weakened enemies are not enough: only an empty field shortens the
        // wait.
        if (level.IsHugeWave(level.CurrentWave + 1))
            return;
        // The timer counts down, so the time passed is MaxFrame less Frame. With 900 ticks in all
        // and a minimum of 300, Frame has to be below 600.
        var passedLongEnough = timer.Frame < timer.MaxFrame - level.GetSecondTicks(level.GetWaveAdvanceSeconds());
        if (passedLongEnough && CheckEnemiesRemainedHealth(level))
            timer.Frame = ADVANCED_WAVE_TIME;
    }

    public bool CheckEnemiesRemainedHealth(LevelEngine level)
    {
        var health = 0f;
        foreach (var entity in level.EnumerateEntities(EntityTypes.ENEMY))
        {
            if (entity.IsAliveEnemy())
                health += entity.Health + (entity.GetMainArmor()?.Health ?? 0);
        }

        // With 1000 recorded and a share of 0.3, the next wave is brought forward at 300 or less.
        // Survivors of earlier waves count on the left side, but their health was recorded before
        // the reset, so they hold the advance back.
        return health <= level.GetWaveAdvanceHealthPercent() * GetWaveMaxHealth(level);
    }

    public void NextWaveOrHugeWave(LevelEngine level)
    {
        // CurrentWave is the wave already brought, so the one to come is one higher.
        if (level.IsHugeWave(level.CurrentWave + 1))
            TriggerHugeWaveApproaching(level);
        else
            NextWave(level);
    }

    public void TriggerHugeWaveApproaching(LevelEngine level)
    {
        level.WaveState = STATE_HUGE_WAVE_APPROACHING;
        // Reuses the wave timer for the 180 ticks of warning; NextWave then sets it back to the
        // usual length.
        GetWaveTimer(level)?.ResetTime(HUGE_WAVE_WARNING_TIME);
        level.Triggers.RunCallback(LogicLevelCallbacks.POST_HUGE_WAVE_APPROACH, new LevelCallbackParams(level));
        UpdateHighWaveState(level);
    }

    public void NextWave(LevelEngine level)
    {
        // The reset comes first, or it would wipe out the health of enemies spawned by the wave
        // itself.
        ResetWave(level);
        level.NextWave();
        // Asks about the wave just reached, as the call above has moved the level on.
        if (level.IsFinalWave(level.CurrentWave))
        {
            level.WaveState = STATE_FINAL_WAVE;
            if (HasFinalWave)
            {
                SetFinalWaveEventTimer(level, new FrameTimer(FINAL_WAVE_EVENT_DELAY));
                level.Triggers.RunCallback(LogicLevelCallbacks.POST_FINAL_WAVE, new LevelCallbackParams(level));
            }
        }

        UpdateHighWaveState(level);
    }

    /// <summary>While a boss fights, the same wave comes again and again.</summary>
    public void RunBossWave(LevelEngine level)
    {
        CheckWaveAdvancement(level);
        if (!GetWaveTimer(level).RunToExpiredAndNotNull())
            return;
        // Unlike NextWave, this leaves the wave number and WaveState alone, so the fight goes on.
        ResetWave(level);
        level.RunWave();
    }

    private static void ResetWave(LevelEngine level)
    {
        GetWaveTimer(level)?.ResetTime(level.GetSecondTicks(level.GetWaveMaxSeconds()));
        SetWaveMaxHealth(level, 0);
    }
}
