namespace Lumo.Engine.Levels;

// The lawn: lane 0 is the top lane, with the largest z, and column 0 the leftmost. Cells are numbered lane by lane.
public partial class LevelEngine
{
    private LawnGrid?[] grids = [];
    private float gridWidth;
    private float gridHeight;
    private float gridLeftX;
    private float gridBottomZ;
    private float entityLaneZOffset;
    private int maxLaneCount;
    private int maxColumnCount;

    public int GetMaxLaneCount() => maxLaneCount;
    public int GetMaxColumnCount() => maxColumnCount;
    public float GetGridLeftX() => gridLeftX;
    public float GetGridRightX() => gridLeftX + gridWidth * maxColumnCount;
    public float GetGridBottomZ() => gridBottomZ;
    public float GetGridTopZ() => gridBottomZ + gridHeight * maxLaneCount;
    public float GetGridWidth() => gridWidth;
    public float GetGridHeight() => gridHeight;

    public int GetLane(float z) => (int)MathF.Floor((GetGridTopZ() - z) / gridHeight);
    public int GetColumn(float x) => (int)MathF.Floor((x - gridLeftX) / gridWidth);

    /// <summary>The lane in which an entity at this z would stand closest to its place.</summary>
    public int GetNearestEntityLane(float z) => GetLane(z - entityLaneZOffset + gridHeight * 0.5f);

    /// <summary>The bottom edge of the lane.</summary>
    public float GetLaneZ(int lane) => GetLaneZFloat(lane);
    public float GetLaneCenterZ(int lane) => GetLaneCenterZFloat(lane);
    /// <summary>Where entities stand in the lane.</summary>
    public float GetEntityLaneZ(int lane) => GetEntityLaneZFloat(lane);
    /// <summary>The left edge of the column.</summary>
    public float GetColumnX(int column) => GetColumnXFloat(column);
    public float GetColumnCenterX(int column) => GetColumnCenterXFloat(column);
    public float GetEntityColumnX(int column) => GetEntityColumnXFloat(column);

    public float GetLaneZFloat(float lane) => GetGridTopZ() - (lane + 1) * gridHeight;
    public float GetLaneCenterZFloat(float lane) => GetLaneZFloat(lane) + gridHeight * 0.5f;
    public float GetEntityLaneZFloat(float lane) => GetLaneZFloat(lane) + entityLaneZOffset;
    public float GetColumnXFloat(float column) => gridLeftX + gridWidth * column;
    public float GetColumnCenterXFloat(float column) => GetColumnXFloat(column) + gridWidth * 0.5f;
    public float GetEntityColumnXFloat(float column) => GetColumnCenterXFloat(column);

    public int GetGridLaneByIndex(int index) => index / maxColumnCount;
    public int GetGridColumnByIndex(int index) => index % maxColumnCount;
    public int GetGridIndex(int column, int lane) => column + lane * maxColumnCount;

    public float GetLawnCenterX() => (gridLeftX + GetGridRightX()) * 0.5f;
    public float GetLawnCenterZ() => (gridBottomZ + GetGridTopZ()) * 0.5f;

    public Vector3 GetLawnCenter()
    {
        var x = GetLawnCenterX();
        var z = GetLawnCenterZ();
        return new Vector3(x, GetGroundY(x, z), z);
    }

    public float GetGroundY(float x, float z) => AreaDefinition.GetGroundY(this, x, z);
    public float GetGroundY(Vector3 position) => GetGroundY(position.X, position.Z);

    /// <summary>Where an entity in the cell stands.</summary>
    public Vector3 GetEntityGridPosition(int column, int lane)
    {
        var x = GetEntityColumnX(column);
        var z = GetEntityLaneZ(lane);
        return new Vector3(x, GetGroundY(x, z), z);
    }

    public Vector3 GetEntityGridPositionByIndex(int index) => GetEntityGridPosition(GetGridColumnByIndex(index), GetGridLaneByIndex(index));

    /// <summary>The cell, or null outside the lawn and where the area has none.</summary>
    public LawnGrid? GetGrid(int index) => (uint)index < (uint)grids.Length ? grids[index] : null;
    public LawnGrid? GetGrid(int column, int lane) =>
        column >= 0 && column < maxColumnCount && lane >= 0 && lane < maxLaneCount ? GetGrid(GetGridIndex(column, lane)) : null;
    public LawnGrid? GetGrid(Vector2Int position) => GetGrid(position.X, position.Y);
    public LawnGrid? GetGridAt(Vector3 position) => GetGrid(GetColumn(position.X), GetLane(position.Z));
    public LawnGrid?[] GetAllGrids() => [.. grids];

    /// <summary>Lays the lawn out as the area has it.</summary>
    private void InitGrids(AreaDefinition area)
    {
        gridWidth = area.GetProperty(EngineAreaProps.GRID_WIDTH);
        gridHeight = area.GetProperty(EngineAreaProps.GRID_HEIGHT);
        gridLeftX = area.GetProperty(EngineAreaProps.GRID_LEFT_X);
        gridBottomZ = area.GetProperty(EngineAreaProps.GRID_BOTTOM_Z);
        entityLaneZOffset = area.GetProperty(EngineAreaProps.ENTITY_LANE_Z_OFFSET);
        maxLaneCount = area.GetProperty(EngineAreaProps.MAX_LANE_COUNT);
        maxColumnCount = area.GetProperty(EngineAreaProps.MAX_COLUMN_COUNT);

        var layout = area.GetGridLayout();
        grids = new LawnGrid?[maxColumnCount * maxLaneCount];
        for (var i = 0; i < grids.Length && i < layout.Length; i++)
            grids[i] = CreateGrid(layout[i], i);
    }

    private LawnGrid? CreateGrid(NamespaceID? id, int index)
    {
        if (!NamespaceID.IsValid(id))
            return null;
        if (Content.GetGridDefinition(id) is not { } definition)
        {
            Log.LogException(new MissingDefinitionException($"Trying to create a grid with missing definition {id}."));
            return null;
        }
        var grid = new LawnGrid(this, definition, GetGridLaneByIndex(index), GetGridColumnByIndex(index));
        IncreaseLevelObjectReference(grid, false);
        return grid;
    }

    private void UpdateGrids()
    {
        foreach (var grid in grids)
            grid?.Update();
    }

    private void WriteGridsToSerializable(SerializableLevel seri) => seri.grids = [.. grids.Select(grid => grid?.ToSerializable())];

    private void InitGridsFromSerializable(SerializableLevel seri)
    {
        foreach (var (grid, saved) in ZipGrids(seri))
            grid.InitFromSerializable(saved);
    }

    // The cells are in the level since they were made. Their buffs are not: those came back without a word.
    private void ReadGridsFromSerializable(SerializableLevel seri)
    {
        foreach (var (grid, saved) in ZipGrids(seri))
        {
            grid.LoadFromSerializable(saved);
            foreach (var buff in grid.GetChildrenObjects())
                IncreaseLevelObjectChildReference(grid, buff, true);
        }
    }

    private IEnumerable<(LawnGrid, SerializableGrid)> ZipGrids(SerializableLevel seri)
    {
        foreach (var (grid, saved) in grids.Zip(seri.grids ?? []))
        {
            if (grid is not null && saved is not null)
                yield return (grid, saved);
        }
    }
}
