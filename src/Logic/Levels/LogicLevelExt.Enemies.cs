/*
 * Puts enemies on the lawn and answers what is left of them. The spawn overloads fill in what the
 * caller leaves out, namely definition, lane and x, and end in the one that takes an x, which
 * places the entity and then calls TriggerEnemySpawned. An ID or entity without a definition gives
 * null, and nothing is announced.
 */
namespace Lumo.Logic.Levels;

public static partial class LogicLevelExt
{
    public static Entity? SpawnEnemyAtRandomLane(this LevelEngine level, SpawnDefinition definition) =>
        level.SpawnEnemy(definition, definition.GetRandomSpawnLane(level));
    public static Entity? SpawnEnemyAtRandomLane(this LevelEngine level, NamespaceID spawnID) =>
        level.Content.GetSpawnDefinition(spawnID) is { } definition ? level.SpawnEnemyAtRandomLane(definition) : null;

    public static Entity? SpawnEnemy(this LevelEngine level, NamespaceID spawnID, int lane) =>
        level.Content.GetSpawnDefinition(spawnID) is { } definition ? level.SpawnEnemy(definition, lane) : null;
    public static Entity? SpawnEnemy(this LevelEngine level, SpawnDefinition definition, int lane) =>
        level.SpawnEnemy(definition, lane, level.GetEnemySpawnX());

    public static Entity? SpawnEnemy(this LevelEngine level, SpawnDefinition definition, int lane, float x)
    {
        if (level.Content.GetEntityDefinition(definition.GetSpawnEntity()) is not { } entityDefinition)
            return null;

        var z = level.GetEntityLaneZ(lane);
        // The ground height is read at the bare x and z; the entity's own offset is added
        // afterwards and does not influence that lookup.
        var position = new Vector3(x, level.GetGroundY(x, z), z) + entityDefinition.GetStartingPositionOffset();
        var enemy = level.Spawn(entityDefinition, position, null);
        level.TriggerEnemySpawned(definition.GetID(), enemy);
        return enemy;
    }

    /// <summary>Whoever brings an enemy of the waves by other means announces it here.</summary>
    public static void TriggerEnemySpawned(this LevelEngine level, NamespaceID spawnID, Entity enemy)
    {
        // The ID is recorded before the stage and the callbacks hear of the enemy.
        // SpawnWaveEnemies relies on this record in the final wave to find who is still missing.
        level.AddSpawnedEnemyID(spawnID);
        level.StageDefinition.PostEnemySpawned(enemy);
        level.Triggers.RunCallback(LevelCallbacks.POST_ENEMY_SPAWNED, new(enemy));
    }

    public static bool WillEnemySpawn(this LevelEngine level, NamespaceID spawnID) => level.GetEnemyPool()?.Contains(spawnID) == true;

    /// <summary>The first enemy that the player still has to deal with.</summary>
    public static Entity? GetFirstAliveEnemy(this LevelEngine level) => level.FindFirstEntity(static entity => entity.IsAliveEnemy());
    /// <summary>
    /// When the level is told to assume enemies, this is false without any search.
    /// </summary>
    public static bool HasNoAliveEnemy(this LevelEngine level) => !level.AssumeHasEnemies() && level.GetFirstAliveEnemy() is null;
}
