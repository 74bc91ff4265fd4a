/*
 * Holds the obstacle names as constants, shared with VanillaObstacleID.
 */
namespace Lumo.Vanilla.Identifiers;

public static class VanillaObstacleNames
{
    public const string gargoyleStatue = "gargoyle_statue";
    public const string monsterSpawner = "monster_spawner";
}
