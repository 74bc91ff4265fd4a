namespace Lumo.Vanilla.GameContent.Spawns;

/// <summary>Flying objects do not walk in with a wave: after one wave they are prepared, with the next they land.</summary>
public class UFOSpawnInLevelBehaviour(int intervalWaves, int maxCount) : ISpawnInLevelBehaviour
{
    public const float TARGET_BACKGROUND_TIME = 6;
    public const float BACKGROUND_MIN_X = 520;
    public const float BACKGROUND_MAX_X = 720;
    public const float BACKGROUND_MIN_Y = -160;
    public const float BACKGROUND_MAX_Y = -120;
    public const float BACKGROUND_MIN_Z = 40;
    public const float BACKGROUND_MAX_Z = 80;
    public const float BACKGROUND_MIN_SPEED = 6;
    public const float BACKGROUND_MAX_SPEED = 7.5f;
    public static readonly Vector3 BACKGROUND_FLY_DIRECTION = new(0.2f, 0, 1);

    private const float SHARE_OF_POINTS = 0.3333333f;
    private const int RAINBOW_CHANCE = 10;

    public int IntervalWaves { get; } = intervalWaves;
    public int MaxCount { get; } = maxCount;

    public void PreSpawnAtWave(SpawnDefinition definition, LevelEngine level, int wave, float maxPoints, ref float points) { }

    public void PostSpawnAtWave(SpawnDefinition definition, LevelEngine level, int wave, float maxPoints, ref float points)
    {
        if (definition.GetMinSpawnWave() < wave && !level.IsFinalWave(wave) && IsTimeFor(level, wave))
            PrepareUFO(definition, level, maxPoints);
    }

    public int GetWeight(SpawnDefinition definition, LevelEngine level) => 0;
    public bool CanSpawnInLevel(SpawnDefinition definition, LevelEngine level) => false;
    public int GetRandomSpawnLane(SpawnDefinition definition, LevelEngine level) => level.GetRandomEnemySpawnLane();

    private bool IsTimeFor(LevelEngine level, int wave) =>
        IntervalWaves < 2 || wave % Math.Max(level.GetWavesPerFlag(), 1) % IntervalWaves == IntervalWaves - 1;

    private void PrepareUFO(SpawnDefinition definition, LevelEngine level, float totalPoints)
    {
        var rng = new RandomGenerator(level.GetSpawnRNG().Next());
        var count = Math.Min(MaxCount, (int)MathF.Ceiling(totalPoints * SHARE_OF_POINTS));
        var fixedVariant = definition.GetSpawnEntityVariant();
        using var lease = ListPool<int>.Rent(out var pool);
        var start = 0;
        if (fixedVariant < 0)
        {
            UndeadFlyingObject.FillUFOVariantRandomPool(level, level.Option.RightFaction, pool);
            if (pool.Count == 0)
                return;
            start = rng.Next(pool.Count);
        }

        for (var i = 0; i < count; i++)
        {
            var variant = fixedVariant;
            if (fixedVariant < 0)
            {
                variant = pool[(start + i) % pool.Count];
                if (rng.Next(100) < RAINBOW_CHANCE)
                    variant = UndeadFlyingObject.VARIANT_RAINBOW;
            }

            if (level.AreaID == VanillaAreaID.ship)
                SpawnHerald(level, variant, rng);
            UFOSpawnBuff.Prepare(level, variant, definition.GetSpawnLevel());
        }

        level.PlaySound(VanillaSoundID.ufoAlert);
    }

    /// <summary>From the ship one sees it far below, and it is gone before the next wave.</summary>
    private static void SpawnHerald(LevelEngine level, int variant, RandomGenerator rng)
    {
        var x = rng.Next(BACKGROUND_MIN_X, BACKGROUND_MAX_X);
        var z = rng.Next(BACKGROUND_MIN_Z, BACKGROUND_MAX_Z);
        var y = rng.Next(BACKGROUND_MIN_Y, BACKGROUND_MAX_Y);
        if (level.Spawn(VanillaEffectID.ufoBackground, new Vector3(x, y, z), null) is not { } herald)
            return;
        var time = MathF.Min(level.GetWaveMaxSeconds(), level.GetWaveAdvanceSeconds());
        var haste = time is > 0 and <= TARGET_BACKGROUND_TIME ? TARGET_BACKGROUND_TIME / time : 1;
        herald.Velocity = BACKGROUND_FLY_DIRECTION * (rng.Next(BACKGROUND_MIN_SPEED, BACKGROUND_MAX_SPEED) * haste);
        herald.SetVariant(variant);
    }
}
