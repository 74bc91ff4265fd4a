/*
 * Turns the obstacle names into identifiers in the built-in namespace, so each spelling is kept
 * only in VanillaObstacleNames.
 */
namespace Lumo.Vanilla.Identifiers;

/// <summary>The obstacles of the base content.</summary>
public static class VanillaObstacleID
{
    public static readonly NamespaceID gargoyleStatue = Get(VanillaObstacleNames.gargoyleStatue);
    public static readonly NamespaceID monsterSpawner = Get(VanillaObstacleNames.monsterSpawner);

    public static NamespaceID Get(string name) => new(Global.BuiltinNamespace, name);
}
