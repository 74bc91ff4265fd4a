/*
 * Keeps the wave timer, the final event's timer, the summed health of a wave and the high wave
 * flag as level properties, so the behaviour itself holds no progress. The flag is judged when a
 * wave comes or a huge one approaches, while the weight of the music's subtrack follows it a
 * little each tick.
 */
namespace Lumo.Vanilla.GameContent.Stages;

// What a level remembers of its waves, and the music's intense layer.
public partial class WaveStageBehaviour
{
    public const string PROP_REGION = "wave_stage";
    /// <summary>
    /// Change per tick: a full fade from 0 to 1 takes 90 ticks.
    /// </summary>
    public const float SUBTRACK_WEIGHT_SPEED = 1 / 90f;

    private const int HIGH_WAVE_ENEMY_COUNT = 10;

    [LevelPropertyRegistry(PROP_REGION)]
    public static readonly VanillaLevelPropertyMeta<FrameTimer> PROP_WAVE_TIMER = new("WaveTimer");
    [LevelPropertyRegistry(PROP_REGION)]
    public static readonly VanillaLevelPropertyMeta<float> PROP_WAVE_MAX_HEALTH = new("WaveMaxHealth");
    [LevelPropertyRegistry(PROP_REGION)]
    public static readonly VanillaLevelPropertyMeta<FrameTimer> PROP_FINAL_WAVE_EVENT_TIMER = new("FinalWaveEventTimer");
    [LevelPropertyRegistry(PROP_REGION)]
    public static readonly VanillaLevelPropertyMeta<bool> PROP_HIGH_WAVE = new("HighWave");

    public static FrameTimer? GetWaveTimer(LevelEngine level) => level.GetProperty(PROP_WAVE_TIMER);
    public static void SetWaveTimer(LevelEngine level, FrameTimer? value) => level.SetProperty(PROP_WAVE_TIMER, value);
    public static FrameTimer? GetFinalWaveEventTimer(LevelEngine level) => level.GetProperty(PROP_FINAL_WAVE_EVENT_TIMER);
    public static void SetFinalWaveEventTimer(LevelEngine level, FrameTimer? value) => level.SetProperty(PROP_FINAL_WAVE_EVENT_TIMER, value);
    public static float GetWaveMaxHealth(LevelEngine level) => level.GetProperty(PROP_WAVE_MAX_HEALTH);
    public static void SetWaveMaxHealth(LevelEngine level, float value) => level.SetProperty(PROP_WAVE_MAX_HEALTH, value);
    /// <summary>
    /// Adds to what the wave has so far; the sum goes back to 0 when the wave timer is reset for
    /// another wave.
    /// </summary>
    public static void AddWaveMaxHealth(LevelEngine level, float value) => SetWaveMaxHealth(level, GetWaveMaxHealth(level) + value);
    public static bool IsHighWave(LevelEngine level) => level.GetProperty(PROP_HIGH_WAVE);
    public static void SetHighWave(LevelEngine level, bool value) => level.SetProperty(PROP_HIGH_WAVE, value);

    /// <summary>
    /// Outside a huge wave, 9 living enemies leave the flag off and 10 turn it on.
    /// </summary>
    public static void UpdateHighWaveState(LevelEngine level) =>
        SetHighWave(level, level.IsDuringHugeWave() || CountAliveEnemies(level) >= HIGH_WAVE_ENEMY_COUNT);

    public static void UpdateHighWaveWeight(LevelEngine level)
    {
        var change = IsHighWave(level) ? SUBTRACK_WEIGHT_SPEED : -SUBTRACK_WEIGHT_SPEED;
        // The clamp holds the weight at 0 or 1 once the fade is done, so a later change of the
        // flag takes effect at once.
        level.SetSubtrackWeight(Math.Clamp(level.GetSubtrackWeight() + change, 0, 1));
    }

    private static int CountAliveEnemies(LevelEngine level)
    {
        var count = 0;
        foreach (var entity in level.EnumerateEntities(EntityTypes.ENEMY))
        {
            if (entity.IsAliveEnemy())
                count++;
        }

        return count;
    }
}
