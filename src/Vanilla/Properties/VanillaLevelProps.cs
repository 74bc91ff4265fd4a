namespace Lumo.Vanilla.Properties;

/// <summary>What the base content keeps on every level.</summary>
[PropertyRegistryRegion("level")]
public static class VanillaLevelProps
{
    /// <summary>Number of statues the Halloween area places when the level prepares for battle and again at each huge wave.</summary>
    public static readonly PropertyMeta<int> STATUE_COUNT = new("statueCount");
    /// <summary>Number of monster spawners the mausoleum area places when the level prepares for battle and at each huge wave.</summary>
    public static readonly PropertyMeta<int> SPAWNER_COUNT = new("spawnerCount");
    /// <summary>Set on the level the first time the grid-fire advice "点击火焰来灭火！" is shown, so that it is shown once.</summary>
    public static readonly PropertyMeta<bool> GRID_FIRE_ADVICED = new("grid_fire_adviced");

    public static int GetStatueCount(this LevelEngine level) => level.GetProperty(STATUE_COUNT);

    public static int GetSpawnerCount(this LevelEngine level) => level.GetProperty(SPAWNER_COUNT);

    public static bool IsGridFireAdviced(this LevelEngine level) => level.GetProperty(GRID_FIRE_ADVICED);
    public static void SetGridFireAdviced(this LevelEngine level, bool value) => level.SetProperty(GRID_FIRE_ADVICED, value);
}
