/*
 * Drives the waves: NextWave closes the current one, advances the counter and calls RunWave, which
 * spawns the enemies before the stage and the callbacks hear of the wave. SpawnWaveEnemies gets a
 * budget from CalculateSpawnPoints, lets definitions and callbacks adjust it, and spends it on
 * random enemies of the pool. The state lives in the level's CurrentWave and CurrentFlag, which
 * must be up to date before RunWave.
 */
namespace Lumo.Logic.Levels;

// How waves follow each other, and what each of them brings.
public static partial class LogicLevelExt
{
    private const float MOST_SPAWN_POINTS = 500;
    /// <summary>
    /// Limits the random picks only; the final wave's latecomers and whatever the hooks spawn come
    /// on top.
    /// </summary>
    private const int MOST_ENEMIES_OF_A_WAVE = 50;

    /// <summary>Ends the wave and runs the next.</summary>
    public static void NextWave(this LevelEngine level)
    {
        // The wave is closed while CurrentWave still names it, and a huge wave raises CurrentFlag
        // here, before RunWave computes the next budget from both.
        level.PostWaveFinished(level.CurrentWave);
        level.CurrentWave++;
        level.RunWave();
    }

    public static void PostWaveFinished(this LevelEngine level, int wave)
    {
        if (level.IsHugeWave(wave))
            level.CurrentFlag++;
        level.Triggers.RunCallbackFiltered(LevelCallbacks.POST_WAVE_FINISHED, new(level, wave), wave);
    }

    /// <summary>Runs the current wave, without counting it.</summary>
    public static void RunWave(this LevelEngine level)
    {
        level.SpawnWaveEnemies(level.CurrentWave);
        level.StageDefinition.PostWave(level, level.CurrentWave);
        level.Triggers.RunCallback(LevelCallbacks.POST_WAVE, new(level, level.CurrentWave));
    }

    public static int GetLevelTotalWaves(this LevelEngine level, int wave, int flags)
    {
        // Held as long so that the product below cannot overflow int. Zero waves per flag would
        // make the remainder fail, so the wave is returned as it is.
        long wavesPerFlag = level.GetWavesPerFlag();
        if (wavesPerFlag == 0)
            return wave;
        // Full flags plus the position within the current one, counted from 1. With 10 waves per
        // flag, wave 13 and 1 flag give 10 + 2 + 1 = 13; wave 3 and 2 flags give 23.
        var total = flags * wavesPerFlag + ((long)wave - 1) % wavesPerFlag + 1;
        return total is > int.MaxValue or < int.MinValue ? int.MaxValue : (int)total;
    }

    /// <summary>The budget of the current wave.</summary>
    public static float CalculateSpawnPoints(this LevelEngine level) => level.CalculateSpawnPoints(level.CurrentWave, level.CurrentFlag);

    public static float CalculateSpawnPoints(this LevelEngine level, int wave, int flags)
    {
        var totalWaves = level.GetLevelTotalWaves(wave, flags);
        // The base grows by integer division: 10 total waves give 8 / 2 + 1 = 5, and 13 give 10 /
        // 2 + 1 = 6.
        var param = new LevelSpawnPointParams
        {
            basePoints = (int)MathF.Floor(totalWaves * 0.8f) / 2 + 1,
            addition = level.GetSpawnPointAddition(),
            multiplier = level.GetSpawnPointMultiplier(),
            power = level.GetSpawnPointPower(),
            maxPoints = MOST_SPAWN_POINTS,
        };
        // Runs before Calculate, while the parameters are still separate values.
        level.Triggers.RunCallback(LogicLevelCallbacks.CALCULATE_SPAWN_POINTS, new(level, wave, flags, param));
        return param.Calculate();
    }

    /// <summary>Enemies whose minimum wave lies above this come only when nothing else is affordable.</summary>
    public static float GetCurrentSpawnLimitWave(this LevelEngine level, int wave, int flags)
    {
        // Without flags the division is skipped and the wave itself is the limit.
        var totalFlags = level.GetTotalFlags();
        return totalFlags == 0 ? wave : wave + flags / totalFlags;
    }

    public static void SpawnWaveEnemies(this LevelEngine level, int wave)
    {
        var maxPoints = level.CalculateSpawnPoints();
        var points = maxPoints;
        var limit = level.GetCurrentSpawnLimitWave(wave, level.CurrentFlag);
        var pool = (level.GetEnemyPool() ?? []).Select(level.Content.GetSpawnDefinition).OfType<SpawnDefinition>().ToArray();

        // The hooks run for the whole pool, even for definitions that CanSpawnInLevel rejects
        // below, and each one sees the points left by the one before.
        foreach (var definition in pool)
            definition.PreSpawnAtWave(level, wave, maxPoints, ref points);
        points = level.RunWaveSpawnCallback(LogicLevelCallbacks.PRE_WAVE_ENEMY_SPAWN, wave, maxPoints, points);

        var candidates = pool.Where(definition => definition.CanSpawnInLevel(level)).ToArray();
        points = level.SpendSpawnPoints(candidates, points, limit);
        if (level.IsFinalWave(wave))
        {
            // Whoever has not come yet comes now.
            foreach (var definition in candidates)
            {
                if (!level.IsEnemySpawned(definition.GetID()))
                    level.SpawnEnemyAtRandomLane(definition);
            }
        }

        foreach (var definition in pool)
            definition.PostSpawnAtWave(level, wave, maxPoints, ref points);
        // The returned points are dropped, as the wave has nothing left to spend them on.
        level.RunWaveSpawnCallback(LogicLevelCallbacks.POST_WAVE_ENEMY_SPAWN, wave, maxPoints, points);
    }

    private static float RunWaveSpawnCallback(
        this LevelEngine level, CallbackType<LogicLevelCallbacks.WaveEnemySpawnParams> callback, int wave, float maxPoints, float points)
    {
        // The result starts with the present points, and what it holds after the callbacks is the
        // new budget.
        var result = new CallbackResult(points);
        level.Triggers.RunCallbackWithResult(callback, new(level, wave, maxPoints), result);
        return result.GetValue<float>();
    }

    private static float SpendSpawnPoints(this LevelEngine level, SpawnDefinition[] candidates, float points, float limit)
    {
        // The cap also ends the loop when picks cost nothing and the points would never run out.
        for (var i = 0; i < MOST_ENEMIES_OF_A_WAVE && points > 0; i++)
        {
            var affordable = candidates.Where(definition => definition.GetSpawnLevel() <= points).ToArray();
            if (affordable.Length == 0)
                break;
            // The wave limit is a preference. With 5 points, costs of 1, 4 and 7 leave the first
            // two; if only the first is within the limit, it is picked, but if neither is, both
            // stay in the draw.
            var eligible = affordable.Where(definition => definition.GetMinSpawnWave() <= limit).ToArray();
            var picked = (eligible.Length > 0 ? eligible : affordable)
                .WeightedRandom(definition => Math.Max(0, definition.GetWeight(level)), level.GetSpawnRNG());
            level.SpawnEnemyAtRandomLane(picked);
            // The cost is paid even if the spawn returned null for want of an entity definition.
            points -= picked.GetSpawnLevel();
        }

        return points;
    }
}
