namespace Lumo.Engine.Levels;

/// <summary>How waves choose and place an enemy.</summary>
public interface ISpawnInLevelBehaviour
{
    void PreSpawnAtWave(SpawnDefinition definition, LevelEngine level, int wave, float maxPoints, ref float points);
    void PostSpawnAtWave(SpawnDefinition definition, LevelEngine level, int wave, float maxPoints, ref float points);
    int GetWeight(SpawnDefinition definition, LevelEngine level);
    bool CanSpawnInLevel(SpawnDefinition definition, LevelEngine level);
    int GetRandomSpawnLane(SpawnDefinition definition, LevelEngine level);
}
