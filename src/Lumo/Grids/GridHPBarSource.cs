namespace Lumo.Grids;

/// <summary>The health bars over a cell, of all that stands in it.</summary>
public sealed class GridHPBarSource(GridController controller) : IHPBarSource
{
    private readonly HashSet<Entity> gridHPBarEntityBuffer = [];
    private readonly List<HPBarViewData> gridHPBarBuffer = [];
    private readonly List<NamespaceID> layerBuffer = [];
    private readonly List<Entity> entityBuffer = [];

    public GridController Controller { get; } = controller;

    public bool IsActive() => Controller.Exists() && Controller.Level is not null && Controller.GetLawnGrid() is not null;
    public Vector3 GetPosition() => Controller.Object.Position;

    public void UpdateHPBarList(HPBarList list)
    {
        list.Object.Name = Controller.Object.Name;
        gridHPBarBuffer.Clear();
        gridHPBarEntityBuffer.Clear();
        if (Controller.GetLawnGrid() is { } grid && !grid.IsEmpty())
            AddLayers(grid);
        list.SetBars(gridHPBarBuffer);
    }

    // Those without a place in the order come first.
    private void AddLayers(LawnGrid grid)
    {
        layerBuffer.Clear();
        grid.GetLayersNonAlloc(layerBuffer);
        foreach (var layer in layerBuffer)
        {
            if (!VanillaGridLayers.normalLayerOrders.Contains(layer))
                AddLayer(grid, layer);
        }
        foreach (var layer in VanillaGridLayers.normalLayerOrders)
            AddLayer(grid, layer);
    }

    private void AddLayer(LawnGrid grid, NamespaceID layer)
    {
        entityBuffer.Clear();
        grid.GetLayerEntities(layer, entityBuffer);
        if (entityBuffer.Count == 0)
            return;
        var definition = grid.Level.Content.GetGridLayerDefinition(layer);
        var mode = Controller.Level!.Options.GetHPBarAmountMode();
        foreach (var entity in entityBuffer)
        {
            if (!IsShown(entity, grid) || Controller.Level.GetEntityController(entity) is not { IsDestroyed: false } view
                || !view.ShouldShowMainHPBar() || view.ShouldShowHPBarOnEntity() || !gridHPBarEntityBuffer.Add(entity))
                continue;
            gridHPBarBuffer.Add(new HPBarViewData(definition?.HPBarColor ?? Color.Red, view.GetMainHPBarAmount(), view.GetMainHPBarText(mode),
                view.GetHPBarIcon(definition?.HPBarIcon)));
        }
    }

    private bool IsShown(Entity entity, LawnGrid grid) => entity.Exists() && entity.GetGrid() == grid && entity.GetHPBarVisibility() switch
    {
        HPBarVisibility.FORCE => true,
        HPBarVisibility.HIDDEN => false,
        _ => Controller.Level!.ShouldShowHPBars(),
    };
}
