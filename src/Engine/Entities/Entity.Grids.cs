namespace Lumo.Engine.Entities;

public partial class Entity
{
    private readonly List<LawnGrid> takenGrids = [];

    public int GetColumn() => Level.GetColumn(position.X + Cache.GridPivotOffset.X);
    public int GetLane() => Level.GetLane(position.Z + Cache.GridPivotOffset.Z);
    public int GetGridIndex() => Level.GetGridIndex(GetColumn(), GetLane());

    /// <summary>The cell the entity is over, or null outside the lawn.</summary>
    public LawnGrid? GetGrid() => Level.GetGrid(GetColumn(), GetLane());

    /// <summary>Column and lane.</summary>
    public Vector2Int GetGridPosition() => new(GetColumn(), GetLane());

    public bool HasTakenGrid() => takenGrids.Count > 0;
    public LawnGrid[] GetTakenGrids() => [.. takenGrids];
    public void GetTakenGridsNonAlloc(List<LawnGrid> results) => results.AddRange(takenGrids);

    /// <summary>The layers on which the cell holds this entity.</summary>
    public NamespaceID[] GetTakingGridLayers(LawnGrid grid) => grid.GetEntityLayers(this);

    public void GetTakingGridLayersNonAlloc(LawnGrid grid, List<NamespaceID> results) => grid.GetEntityLayersNonAlloc(this, results);
    public bool IsTakingGridLayer(LawnGrid grid, NamespaceID layer) => grid.IsEntityOnLayer(this, layer);

    /// <summary>Occupies a layer of a cell.</summary>
    public void TakeGrid(LawnGrid grid, NamespaceID layer)
    {
        grid.AddLayerEntity(layer, this);
        if (!takenGrids.Contains(grid))
            takenGrids.Add(grid);
    }

    public void ReleaseGrid(LawnGrid grid, NamespaceID layer)
    {
        grid.RemoveLayerEntity(layer, this);
        if (!grid.HasEntity(this))
            takenGrids.Remove(grid);
    }

    public void ClearTakenGrids()
    {
        foreach (var grid in takenGrids)
            grid.RemoveGridEntity(this);
        takenGrids.Clear();
    }

    // The cells save their layers themselves, so only the list of cells is restored here.
    private void LoadGridsFromSerializable(SerializableEntity seri)
    {
        var indexes = seri.takenGridIndexes
            ?? seri.takenGrids?.Where(info => info?.layers is not null).Select(info => info!.grid);
        foreach (var index in indexes ?? [])
        {
            if (Level.GetGrid(index) is { } grid)
                takenGrids.Add(grid);
        }
    }
}
