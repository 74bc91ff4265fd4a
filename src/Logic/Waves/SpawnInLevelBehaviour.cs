namespace Lumo.Logic.Waves;

/// <summary>How ordinary enemies come in waves.</summary>
public class SpawnInLevelBehaviour : ISpawnInLevelBehaviour
{
    // The first waves of a level come over land only, so that nobody is caught without boats.
    private const int FIRST_OTHER_WAVE = 4;

    public virtual void PreSpawnAtWave(SpawnDefinition definition, LevelEngine level, int wave, float maxPoints, ref float points) { }
    public virtual void PostSpawnAtWave(SpawnDefinition definition, LevelEngine level, int wave, float maxPoints, ref float points) { }

    public virtual bool CanSpawnInLevel(SpawnDefinition definition, LevelEngine level) => definition.GetSpawnLevel() > 0;

    public virtual int GetWeight(SpawnDefinition definition, LevelEngine level)
    {
        var weight = definition.GetWeightBase();
        var decayStart = definition.GetWeightDecayStartFlag();
        if (level.CurrentFlag < decayStart)
            return weight;
        return weight + (decayStart - Math.Min(level.CurrentFlag, definition.GetWeightDecayEndFlag())) * definition.GetWeightDecayPerFlag();
    }

    public virtual int GetRandomSpawnLane(SpawnDefinition definition, LevelEngine level)
    {
        var everywhere = level.CurrentFlag > 0 || level.CurrentWave >= FIRST_OTHER_WAVE;
        var lanes = new HashSet<int>(level.GetAllLanes());
        if (!everywhere || !definition.SpawnInWater())
            lanes.ExceptWith(level.GetWaterLanes());
        if (!everywhere || !definition.SpawnInAir())
            lanes.ExceptWith(level.GetAirLanes());
        return level.GetRandomEnemySpawnLane(lanes.Count > 0 ? lanes.Order() : level.GetAllLanes());
    }
}
