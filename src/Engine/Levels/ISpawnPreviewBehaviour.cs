namespace Lumo.Engine.Levels;

/// <summary>How an enemy shows itself before the battle.</summary>
public interface ISpawnPreviewBehaviour
{
    Entity? SpawnPreviewEntity(SpawnDefinition definition, LevelEngine level, Vector3 pos, SpawnParams? spawnParams);

    /// <summary>What helps against it.</summary>
    NamespaceID[] GetCounterTags(SpawnDefinition definition, LevelEngine level);
}
