namespace Lumo.Vanilla.GameContent.Stages;

/// <summary>A thunderstorm, and a last zombie that lightning turns into something worse.</summary>
public class FrankensteinStageBehaviour(StageDefinition stageDef) : BossStageBehaviour(stageDef)
{
    public new const string PROP_REGION = "frankenstein_stage";

    [LevelPropertyRegistry(PROP_REGION)]
    public static readonly VanillaLevelPropertyMeta<FrameTimer> PROP_FRANKENSTEIN_TIMER = new("FrankensteinTimer");

    private const int ENTRANCE_TIME = 300;
    private const float ENTRANCE_X = 1050;
    private const float REVENGE_HEALTH = 1.5f;

    public override void PostWave(LevelEngine level, int wave)
    {
        base.PostWave(level, wave);
        if (wave <= CHAPTER_HALF_WAVE)
            return;
        if (!level.HasBuff<FrankensteinStageBuff>())
            level.AddBuff<FrankensteinStageBuff>();
        if (!level.EntityExists(VanillaEffectID.rain))
            level.StartRain();
    }

    protected override void AfterFinalWaveUpdate(LevelEngine level)
    {
        base.AfterFinalWaveUpdate(level);
        var timer = GetOrCreateTimer(level);
        var victim = level.FindFirstEntity(IsTransforming);
        if (victim is null)
        {
            victim = SpawnVictim(level);
            timer.ResetTime(ENTRANCE_TIME);
        }

        BossStaging.FadeMusic(level);
        if (!timer.RunToExpired() || victim is null)
            return;
        BringBoss(level, victim);
        timer.ResetTime(ENTRANCE_TIME);
    }

    protected override void BossFightWaveUpdate(LevelEngine level)
    {
        base.BossFightWaveUpdate(level);
        var bosses = level.FindEntities(IsHostileBoss);
        if (bosses.Length == 0)
        {
            level.WaveState = VanillaLevelStates.STATE_AFTER_BOSS;
            if (level.GetMusicID() is { } music)
                level.PlayMusic(music);
            level.SetMusicVolume(1);
            level.SetProgressBarToStage();
        }
        else if (bosses.All(static boss => boss.IsDead))
        {
            BossStaging.FadeMusic(level);
            level.SetLastEnemyPosition(bosses[0].Position);
        }
        else
        {
            RunBossWave(level);
        }
    }

    protected override void AfterBossWaveUpdate(LevelEngine level)
    {
        base.AfterBossWaveUpdate(level);
        level.CheckClearUpdate();
    }

    private static bool IsTransforming(Entity entity) => !entity.IsDead && entity.HasBuff<FrankensteinTransformerBuff>();

    private static Entity? SpawnVictim(LevelEngine level)
    {
        var victim = level.Spawn(VanillaEnemyID.zombie, new Vector3(ENTRANCE_X, 0, level.GetEntityLaneZ(level.GetMaxLaneCount() / 2)), null);
        victim?.AddBuff<FrankensteinTransformerBuff>();
        return victim;
    }

    private static void BringBoss(LevelEngine level, Entity victim)
    {
        level.WaveState = VanillaLevelStates.STATE_BOSS_FIGHT;
        if (victim.Spawn(VanillaBossID.frankenstein, victim.Position) is { } boss)
        {
            Frankenstein.DoTransformationEffects(boss);
            boss.ApplyBuffForBossRevenge(REVENGE_HEALTH);
        }

        foreach (var entity in level.FindEntities(IsTransforming))
            entity.Remove();
        BossStaging.PlayMusic(level, VanillaMusicID.halloweenBoss);
        level.SetProgressBarToBoss(VanillaProgressBarID.frankenstein);
        ResetFightWaveTimer(level);
    }

    private static FrameTimer GetOrCreateTimer(LevelEngine level)
    {
        if (GetFrankensteinTimer(level) is { } existing)
            return existing;
        var timer = new FrameTimer(ENTRANCE_TIME);
        SetFrankensteinTimer(level, timer);
        return timer;
    }

    public static FrameTimer? GetFrankensteinTimer(LevelEngine level) => level.GetProperty(PROP_FRANKENSTEIN_TIMER);
    public static void SetFrankensteinTimer(LevelEngine level, FrameTimer? value) => level.SetProperty(PROP_FRANKENSTEIN_TIMER, value);
}
