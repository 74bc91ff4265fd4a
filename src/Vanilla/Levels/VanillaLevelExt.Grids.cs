namespace Lumo.Vanilla.Levels;

public static partial class VanillaLevelExt
{
    public static bool IsConductiveGrid(this LevelEngine level, int column, int lane) => level.GetGrid(column, lane)?.IsConductive() == true;
    public static bool IsConductiveAt(this LevelEngine level, float x, float z) => level.IsConductiveGrid(level.GetColumn(x), level.GetLane(z));

    public static void GetConnectedConductiveGrids(
        this LevelEngine level, Vector3 position, int xExpand, int yExpand, HashSet<LawnGrid> results) =>
        level.GetConnectedConductiveGrids(level.GetColumn(position.X), level.GetLane(position.Z), xExpand, yExpand, results);

    /// <summary>Adds the conductive cells around a cell.</summary>
    public static void GetConnectedConductiveGrids(
        this LevelEngine level, int column, int lane, int xExpand, int yExpand, HashSet<LawnGrid> results)
    {
        for (var x = column - xExpand; x <= column + xExpand; x++)
        {
            for (var y = lane - yExpand; y <= lane + yExpand; y++)
            {
                if (level.GetGrid(x, y) is { } grid && grid.IsConductive())
                    results.Add(grid);
            }
        }
    }
}
