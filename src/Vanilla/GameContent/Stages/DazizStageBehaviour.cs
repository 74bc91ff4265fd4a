namespace Lumo.Vanilla.GameContent.Stages;

/// <summary>A talk, a fight, and somebody heavy who falls from the sky.</summary>
public class DazizStageBehaviour : BossStageBehaviour
{
    public new const string PROP_REGION = "daziz_stage_behaviour";

    [LevelPropertyRegistry(PROP_REGION)]
    public static readonly VanillaLevelPropertyMeta<bool> FIELD_MESMERIZER_SPAWNED = new("MesmerizerSpawned");

    private const float BOSS_X = 1050;
    private const float MESMERIZER_HEIGHT = 800;

    public DazizStageBehaviour(StageDefinition stageDef) : base(stageDef) =>
        stageDef.AddTrigger(
            VanillaLevelCallbacks.POST_CONTRAPTION_EVOKE, static (param, _) => PostGravityPadEvoke(param.entity), 0, VanillaContraptionID.gravityPad);

    protected override void StartAfterFinalWave(LevelEngine level)
    {
        base.StartAfterFinalWave(level);
        if (level.IsRerun)
        {
            StartBattle(level);
            return;
        }

        level.AddBuff<BattleRespiteBuff>();
        Talk(level);
    }

    protected override void AfterFinalWaveUpdate(LevelEngine level)
    {
        base.AfterFinalWaveUpdate(level);
        // Whoever left in the middle of it hears it again.
        if (!level.IsTellingTalk())
            Talk(level);
    }

    protected override void BossFightWaveUpdate(LevelEngine level)
    {
        base.BossFightWaveUpdate(level);
        if (FightUpdate(level))
            return;
        level.WaveState = VanillaLevelStates.STATE_AFTER_BOSS;
        level.StopMusic();
        level.SetProgressBarToStage();
        SpawnMesmerizer(
            level, level.GetEntityColumnX(level.GetMaxColumnCount() - 2), level.GetEntityLaneZ(level.GetMaxLaneCount() / 2));
    }

    protected override void AfterBossWaveUpdate(LevelEngine level)
    {
        base.AfterBossWaveUpdate(level);
        level.CheckClearUpdate();
    }

    private static void Talk(LevelEngine level) => level.SimpleStartTalk(VanillaTalkID.castle7Boss, 0, 1, onEnd: () =>
    {
        StartBattle(level);
        level.RemoveBuffs<BattleRespiteBuff>();
    });

    private static void StartBattle(LevelEngine level)
    {
        level.WaveState = VanillaLevelStates.STATE_BOSS_FIGHT;
        var z = level.GetEntityLaneZ(level.GetMaxLaneCount() / 2);
        if (level.Spawn(VanillaBossID.daziz, new Vector3(BOSS_X, level.GetGroundY(BOSS_X, z), z), null) is { } boss)
            Daziz.StartState(boss, Daziz.STATE_FRONTFLIP);
        level.PlayMusic(VanillaMusicID.daziz);
        level.SetProgressBarToBoss(VanillaProgressBarID.daziz);
        ResetFightWaveTimer(level);
    }

    private static void PostGravityPadEvoke(Entity pad)
    {
        if (pad.Level.HasBehaviour<DazizStageBehaviour>() && pad.Level.WaveState == VanillaLevelStates.STATE_BOSS_FIGHT)
            SpawnMesmerizer(pad.Level, pad.Position.X, pad.Position.Z);
    }

    /// <summary>One mesmerizer a level, bound to the boss's fate.</summary>
    public static Entity? SpawnMesmerizer(LevelEngine level, float x, float z)
    {
        if (IsMesmerizerSpawned(level))
            return null;
        SetMesmerizerSpawned(level, true);
        var mesmerizer = level.Spawn(VanillaEnemyID.mesmerizer, new Vector3(x, MESMERIZER_HEIGHT, z), null);
        mesmerizer?.AddBuff<DazizMesmerizerBuff>();
        return mesmerizer;
    }

    public static bool IsMesmerizerSpawned(LevelEngine level) => level.GetProperty(FIELD_MESMERIZER_SPAWNED);
    public static void SetMesmerizerSpawned(LevelEngine level, bool value) => level.SetProperty(FIELD_MESMERIZER_SPAWNED, value);
}
