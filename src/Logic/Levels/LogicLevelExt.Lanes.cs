/*
 * Answers which lanes and cells are water or air, going from world position to cell to lane. A
 * position or cell without a grid counts as neither.
 */
namespace Lumo.Logic.Levels;

public static partial class LogicLevelExt
{
    /// <summary>
    /// Lanes run from 0 to the lane count minus 1. The filtered sequences below are lazy, so each
    /// enumeration checks the grids again.
    /// </summary>
    public static IEnumerable<int> GetAllLanes(this LevelEngine level) => Enumerable.Range(0, level.GetMaxLaneCount());
    public static IEnumerable<int> GetWaterLanes(this LevelEngine level) => level.GetAllLanes().Where(level.IsWaterLane);
    public static IEnumerable<int> GetAirLanes(this LevelEngine level) => level.GetAllLanes().Where(level.IsAirLane);

    /// <summary>One cell of water makes a water lane.</summary>
    public static bool IsWaterLane(this LevelEngine level, int lane) =>
        Enumerable.Range(0, level.GetMaxColumnCount()).Any(column => level.IsWaterGrid(column, lane));
    /// <summary>
    /// One cloud cell is enough, so a lane with both water and cloud cells is listed as both.
    /// </summary>
    public static bool IsAirLane(this LevelEngine level, int lane) =>
        Enumerable.Range(0, level.GetMaxColumnCount()).Any(column => level.IsAirGrid(column, lane));

    public static bool IsWaterGrid(this LevelEngine level, int column, int lane) => level.GetGrid(column, lane)?.IsWater() == true;
    public static bool IsAirGrid(this LevelEngine level, int column, int lane) => level.GetGrid(column, lane)?.IsCloud() == true;
    public static bool IsWaterAt(this LevelEngine level, float x, float z) => level.IsWaterGrid(level.GetColumn(x), level.GetLane(z));
    public static bool IsAirAt(this LevelEngine level, float x, float z) => level.IsAirGrid(level.GetColumn(x), level.GetLane(z));

    /// <summary>
    /// True means the position lies inside the lawn, whatever the name suggests. With 9 columns and
    /// 5 lanes, (8, 4) gives true and (9, 4) false.
    /// </summary>
    public static bool ValidateGridOutOfBounds(this LevelEngine level, Vector2Int position) =>
        position.X >= 0 && position.X < level.GetMaxColumnCount() && position.Y >= 0 && position.Y < level.GetMaxLaneCount();
}
