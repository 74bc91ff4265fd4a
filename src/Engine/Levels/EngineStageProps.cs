/*
 * Describes how a stage is divided into waves and answers which of them are huge or final. Both
 * answers are worked out at each call from the flag count and the waves per flag, so changing
 * either property moves them at once. Waves are numbered from 1.
 */
namespace Lumo.Engine.Levels;

/// <summary>The waves of a stage.</summary>
[PropertyRegistryRegion("level")]
public static class EngineStageProps
{
    /// <summary>How many huge waves there are.</summary>
    public static readonly PropertyMeta<int> TOTAL_FLAGS = new("totalFlags");
    public static readonly PropertyMeta<int> WAVES_PER_FLAG = new("wavesPerFlag");
    public static readonly PropertyMeta<float> FIRST_WAVE_TIME = new("firstWaveTime");
    public static readonly PropertyMeta<float> CONTINUED_FIRST_WAVE_TIME = new("continuedFirstWaveTime");

    public static int GetTotalFlags(this LevelEngine level) => level.GetProperty(TOTAL_FLAGS);
    public static int GetWavesPerFlag(this LevelEngine level) => level.GetProperty(WAVES_PER_FLAG);
    public static float GetFirstWaveTime(this LevelEngine level) => level.GetProperty(FIRST_WAVE_TIME);
    public static float GetContinutedFirstWaveTime(this LevelEngine level) => level.GetProperty(CONTINUED_FIRST_WAVE_TIME);

    public static int GetTotalWaveCount(this LevelEngine level) => level.GetTotalFlags() * level.GetWavesPerFlag();
    /// <summary>
    /// With 2 flags of 10 waves only wave 20 is final; wave 21 is not, since the test is for
    /// equality.
    /// </summary>
    public static bool IsFinalWave(this LevelEngine level, int wave) => wave == level.GetTotalWaveCount();

    public static bool IsHugeWave(this LevelEngine level, int wave)
    {
        var wavesPerFlag = level.GetWavesPerFlag();
        // With 10 waves per flag, waves 10 and 20 are huge. Wave 0 would pass the remainder test
        // too, hence the lower bound, and the zero check keeps the remainder from throwing.
        return wave >= 1 && wavesPerFlag != 0 && wave % wavesPerFlag == 0;
    }
}
