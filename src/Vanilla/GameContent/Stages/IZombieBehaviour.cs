namespace Lumo.Vanilla.GameContent.Stages;

/// <summary>The puzzle mode: contraptions are there already, and the player sends enemies past them.</summary>
public abstract partial class IZombieBehaviour(StageDefinition stageDef) : StageBehaviour(stageDef)
{
    public const string PROP_REGION = "i_zombie_stage";
    public const int ROUND_COOLDOWN = 150;
    public const int STATE_NORMAL = VanillaLevelStates.STATE_IZ_NORMAL;
    public const int STATE_NEXT_ROUND = VanillaLevelStates.STATE_IZ_NEXT;
    public const int STATE_FINISHED = VanillaLevelStates.STATE_IZ_FINISHED;

    [LevelPropertyRegistry(PROP_REGION)]
    public static readonly VanillaLevelPropertyMeta<FrameTimer> PROP_ROUND_TIMER = new("RoundTimer");
    [LevelPropertyRegistry(PROP_REGION)]
    public static readonly VanillaLevelPropertyMeta<NamespaceID> PROP_CURRENT_LAYOUT = new("CurrentLayout");

    private const int BLUEPRINT_SLOTS = 10;
    private const float ROUND_FADE_SECONDS = 0.25f;

    public override void Setup(LevelEngine level)
    {
        base.Setup(level);
        var layoutID = GetNewLayout(level.CurrentFlag, level.GetRoundRNG());
        SetCurrentLayout(level, layoutID);
        if (level.Content.GetIZombieLayoutDefinition(layoutID) is { } layout)
            GenerateMap(level, layout);
        SetRoundTimer(level, new FrameTimer(ROUND_COOLDOWN));
    }

    public override void Start(LevelEngine level)
    {
        base.Start(level);
        level.SetEnergy(level.GetStartEnergy());
        level.SetSeedSlotCount(BLUEPRINT_SLOTS);
        level.SetStarshardActive(false);
        level.SetPickaxeActive(AllowPickaxe);
        level.SetTriggerActive(false);
        level.WaveState = STATE_NORMAL;
        if (GetCurrentLayout(level) is { } layoutID && level.Content.GetIZombieLayoutDefinition(layoutID) is { } layout)
            ReplaceBlueprints(level, layout);
        level.ShowTip(VanillaStrings.ADVICE_PUZZLE_GOAL);
    }

    public override void Update(LevelEngine level)
    {
        base.Update(level);
        switch (level.WaveState)
        {
            case STATE_NEXT_ROUND when GetRoundTimer(level).RunToExpiredAndNotNull():
                NextRound(level);
                break;
            case STATE_NORMAL:
                CheckGameOver(level);
                CheckRoundWon(level);
                break;
        }
    }

    /// <summary>How many rounds must be won; below 1 they never end.</summary>
    public virtual int GetMaxRounds() => 1;
    public abstract void ReplaceBlueprints(LevelEngine level, IZombieLayoutDefinition layout);
    public abstract NamespaceID GetNewLayout(int round, RandomGenerator rng);

    public virtual void NextRound(LevelEngine level, NamespaceID layoutID)
    {
        foreach (var entity in level.GetEntities())
            entity.Remove();
        Global.Scene.SetScreenCoverColor(Color.White);
        Global.Scene.FadeScreenCoverColor(Color.White with { A = 0 }, ROUND_FADE_SECONDS);
        level.PlaySound(VanillaSoundID.hugeWave);
        SetCurrentLayout(level, layoutID);
        SetStallTimer(level, null);
        if (level.Content.GetIZombieLayoutDefinition(layoutID) is { } layout)
        {
            GenerateMap(level, layout);
            ReplaceBlueprints(level, layout);
        }

        level.WaveState = STATE_NORMAL;
    }

    public virtual bool AllowPickaxe => false;

    public void NextRound(LevelEngine level) => NextRound(level, GetNewLayout(level.CurrentFlag, level.GetRoundRNG()));

    public void GenerateMap(LevelEngine level, IZombieLayoutDefinition layout)
    {
        var map = new IZombieMap(level, layout.Columns, level.GetMaxLaneCount(), level.CurrentFlag);
        layout.Fill(map, level.GetSpawnRNG());
        map.Apply();
        for (var lane = 0; lane < map.Lanes; lane++)
        {
            SpawnMarker(level, VanillaEffectID.redline, level.GetColumnX(layout.Columns), lane);
            SpawnMarker(level, VanillaEffectID.izObserver, level.GetGridLeftX() - level.GetGridWidth() / 2, lane);
        }
    }

    private static void SpawnMarker(LevelEngine level, NamespaceID id, float x, int lane)
    {
        var z = level.GetLaneCenterZ(lane);
        level.Spawn(id, new Vector3(x, level.GetGroundY(x, z), z), null);
    }

    public static FrameTimer? GetRoundTimer(LevelEngine level) => level.GetProperty(PROP_ROUND_TIMER);
    public static void SetRoundTimer(LevelEngine level, FrameTimer? value) => level.SetProperty(PROP_ROUND_TIMER, value);
    public static NamespaceID? GetCurrentLayout(LevelEngine level) => level.GetProperty(PROP_CURRENT_LAYOUT);
    public static void SetCurrentLayout(LevelEngine level, NamespaceID? value) => level.SetProperty(PROP_CURRENT_LAYOUT, value);
}
