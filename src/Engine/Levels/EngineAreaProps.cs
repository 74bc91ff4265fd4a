/*
 * Declares the property keys for a lawn's measures, the enemies' spawn position, the carts and the
 * area's tags. The extension methods are typed shortcuts for some of them; the other keys are read
 * through GetProperty directly. No key is given a default here.
 */
namespace Lumo.Engine.Levels;

/// <summary>The lawn of an area.</summary>
[PropertyRegistryRegion("level")]
public static class EngineAreaProps
{
    public static readonly PropertyMeta<float> GRID_WIDTH = new("GridWidth");
    public static readonly PropertyMeta<float> GRID_HEIGHT = new("GridHeight");
    public static readonly PropertyMeta<float> GRID_LEFT_X = new("GridLeftX");
    public static readonly PropertyMeta<float> GRID_BOTTOM_Z = new("GridBottomZ");
    public static readonly PropertyMeta<float> ENEMY_SPAWN_X = new("enemySpawnX");
    /// <summary>From a lane's bottom edge to where entities stand in it.</summary>
    public static readonly PropertyMeta<float> ENTITY_LANE_Z_OFFSET = new("EntityLawnZOffset");
    public static readonly PropertyMeta<int> MAX_LANE_COUNT = new("MaxLaneCount");
    public static readonly PropertyMeta<int> MAX_COLUMN_COUNT = new("MaxColumnCount");
    /// <summary>The carts at the lanes' ends; null for none.</summary>
    public static readonly PropertyMeta<NamespaceID> CART_REFERENCE = new("cartReference");
    public static readonly PropertyMeta<NamespaceID[]> AREA_TAGS = new("areaTags");

    /// <summary>
    /// Asks the area definition alone, while the overload for a level goes through the level's own
    /// property lookup, so the two can differ.
    /// </summary>
    public static NamespaceID[]? GetAreaTags(this AreaDefinition definition) => definition.GetProperty(AREA_TAGS);
    public static NamespaceID[]? GetAreaTags(this LevelEngine level) => level.GetProperty(AREA_TAGS);
    /// <summary>
    /// A plain float cannot show that the property was missing; the readers for tags and carts can,
    /// by returning null.
    /// </summary>
    public static float GetEnemySpawnX(this LevelEngine level) => level.GetProperty(ENEMY_SPAWN_X);
    public static NamespaceID? GetCartReference(this LevelEngine level) => level.GetProperty(CART_REFERENCE);
}
