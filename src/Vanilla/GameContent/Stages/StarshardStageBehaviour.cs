namespace Lumo.Vanilla.GameContent.Stages;

/// <summary>Now and then an enemy carries a starshard.</summary>
public class StarshardStageBehaviour(StageDefinition stageDef) : StageBehaviour(stageDef)
{
    public const string PROP_REGION = "starshard_drop_stage";
    public const int COUNTER_PER_STARSHARD = 6;
    public const int DEFAULT_STARSHARD_COUNTER = 3;

    private const float CARRIER_COUNTER = 5;

    [LevelPropertyRegistry(PROP_REGION)]
    public static readonly VanillaLevelPropertyMeta<float> PROP_STARSHARD_COUNTER = new("starshard_counter", DEFAULT_STARSHARD_COUNTER);

    public override void PostWave(LevelEngine level, int wave)
    {
        base.PostWave(level, wave);
        SetStarshardCounter(level, GetStarshardCounter(level) + level.GetStarshardCarrierCounterIncreament());
    }

    public override void PostEnemySpawned(Entity entity)
    {
        base.PostEnemySpawned(entity);
        var counter = GetStarshardCounter(entity.Level);
        if (counter < CARRIER_COUNTER || entity.HasNoReward() || !Global.Saves.IsStarshardUnlocked())
            return;
        entity.AddBuff<StarshardCarrierBuff>();
        SetStarshardCounter(entity.Level, counter - COUNTER_PER_STARSHARD);
    }

    public static float GetStarshardCounter(LevelEngine level) => level.GetProperty(PROP_STARSHARD_COUNTER);
    public static void SetStarshardCounter(LevelEngine level, float value) => level.SetProperty(PROP_STARSHARD_COUNTER, value);
}
