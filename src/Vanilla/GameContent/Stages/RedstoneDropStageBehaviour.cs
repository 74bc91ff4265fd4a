namespace Lumo.Vanilla.GameContent.Stages;

/// <summary>Where nothing makes redstone, some enemies bring it: the likelier the longer none did.</summary>
public class RedstoneDropStageBehaviour(StageDefinition stageDef) : StageBehaviour(stageDef)
{
    public const string PROP_REGION = "redstone_drop_stage";
    public const float MIN_CHANCE = -15;
    public const float CHANCE_REDUCTION = -125;

    [LevelPropertyRegistry(PROP_REGION)]
    public static readonly VanillaLevelPropertyMeta<RandomGenerator> PROP_REDSTONE_RNG = new("RedstoneRNG");
    [LevelPropertyRegistry(PROP_REGION)]
    public static readonly VanillaLevelPropertyMeta<float> PROP_REDSTONE_CHANCE = new("RedstoneChance");

    public override void Start(LevelEngine level)
    {
        base.Start(level);
        SetRedstoneRNG(level, level.CreateRNG());
        SetRedstoneChance(level, MIN_CHANCE);
    }

    public override void PostWave(LevelEngine level, int wave)
    {
        base.PostWave(level, wave);
        SetRedstoneChance(level, GetRedstoneChance(level) + level.GetRedstoneCarrierCounterIncreament());
    }

    public override void PostEnemySpawned(Entity entity)
    {
        base.PostEnemySpawned(entity);
        if (entity.HasNoReward())
            return;
        var level = entity.Level;
        var chance = GetRedstoneChance(level);
        if (chance <= GetOrCreateRedstoneRNG(level).Next(0, 100))
            return;
        entity.AddBuff<RedstoneCarrierBuff>();
        SetRedstoneChance(level, MathF.Max(chance + CHANCE_REDUCTION, MIN_CHANCE));
    }

    private static RandomGenerator GetOrCreateRedstoneRNG(LevelEngine level)
    {
        if (GetRedstoneRNG(level) is { } existing)
            return existing;
        var rng = level.CreateRNG();
        SetRedstoneRNG(level, rng);
        return rng;
    }

    public static RandomGenerator? GetRedstoneRNG(LevelEngine level) => level.GetProperty(PROP_REDSTONE_RNG);
    public static void SetRedstoneRNG(LevelEngine level, RandomGenerator? value) => level.SetProperty(PROP_REDSTONE_RNG, value);
    public static float GetRedstoneChance(LevelEngine level) => level.GetProperty(PROP_REDSTONE_CHANCE);
    public static void SetRedstoneChance(LevelEngine level, float value) => level.SetProperty(PROP_REDSTONE_CHANCE, value);
}
