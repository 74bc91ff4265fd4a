/*
 * Supplies the base points and the multiplier from which a wave's spawn points are reckoned. The
 * answer goes out through param.param, while the callback result stays unused.
 */
namespace Lumo.Vanilla.GameContent.GlobalCallbacks;

/// <summary>How many enemies a wave is worth.</summary>
[ModGlobalCallbacks]
public class SpawnGlobalCallbacks : VanillaGlobalCallbacks
{
    private const float WAVE_SHARE = 0.8f;
    private const float HUGE_WAVE_MULTIPLIER = 2.5f;

    public override void Apply(Mod mod) => mod.AddTrigger(LogicLevelCallbacks.CALCULATE_SPAWN_POINTS, CalculateSpawnPointsCallback);

    private void CalculateSpawnPointsCallback(LogicLevelCallbacks.CalculateSpawnPointParams param, CallbackResult result)
    {
        var level = param.level;
        if (level.WaveState is VanillaLevelStates.STATE_BOSS_FIGHT or VanillaLevelStates.STATE_BOSS_FIGHT_2)
        {
            // A boss fight has no wave of its own to go by, so it takes the level's total, and its
            // multiplier replaces the given one instead of scaling it.
            param.param.basePoints = GetBase(level.GetTotalWaveCount());
            param.param.multiplier = level.GetBossSpawnPointMultiplier();
            return;
        }

        param.param.basePoints = GetBase(level.GetLevelTotalWaves(param.wave, param.flags));
        // The pattern covers both states, so a huge wave is required in either of them. A
        // multiplier of 2 becomes 5.
        if (level.IsHugeWave(param.wave) && level.WaveState is VanillaLevelStates.STATE_STARTED or VanillaLevelStates.STATE_FINAL_WAVE)
            param.param.multiplier *= HUGE_WAVE_MULTIPLIER;
    }

    /// <summary>
    /// Cuts off fractions twice: 10 waves give 8, then 4, then 5 points; 7 waves give 5.6, cut to
    /// 5, then 2, then 3. Even 0 waves are worth 1.
    /// </summary>
    private static int GetBase(int waves) => (int)(waves * WAVE_SHARE) / 2 + 1;
}
