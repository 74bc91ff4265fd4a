namespace Lumo.Grids;

/// <summary>The health bars over a cell, of all that stands in it.</summary>
public sealed class GridHPBarSource(GridController controller) : IHPBarSource
{
    private readonly HashSet<Entity> gridHPBarEntityBuffer = [];
    private readonly List<HPBarViewData> gridHPBarBuffer = [];

    public GridController Controller { get; } = controller;

    public bool IsActive() => Controller.Exists() && Controller.Level is not null && Controller.GetLawnGrid() is not null;
    public Vector3 GetPosition() => Controller.Object.Position;

    public void UpdateHPBarList(HPBarList list)
    {
        list.Object.Name = Controller.Object.Name;
        gridHPBarBuffer.Clear();
        gridHPBarEntityBuffer.Clear();
        if (Controller.GetLawnGrid() is { } grid)
        {
            foreach (var layer in grid.GetLayers().OrderBy(static layer => Array.IndexOf(VanillaGridLayers.normalLayerOrders, layer)))
                AddLayer(grid, layer);
        }
        list.SetBars(gridHPBarBuffer);
    }

    private void AddLayer(LawnGrid grid, NamespaceID layer)
    {
        var definition = grid.Level.Content.GetGridLayerDefinition(layer);
        var mode = Global.Options.GetHPBarAmountMode();
        foreach (var entity in grid.GetLayerEntities(layer))
        {
            if (!IsShown(entity, grid) || Controller.Level!.GetEntityController(entity) is not { IsDestroyed: false } view
                || !view.ShouldShowMainHPBar() || view.ShouldShowHPBarOnEntity() || !gridHPBarEntityBuffer.Add(entity))
                continue;
            gridHPBarBuffer.Add(new HPBarViewData(definition?.HPBarColor ?? Color.Red, view.GetMainHPBarAmount(), view.GetMainHPBarText(mode),
                MainManager.Instance.GetFinalSprite(definition?.HPBarIcon)));
        }
    }

    private bool IsShown(Entity entity, LawnGrid grid) => entity.Exists() && entity.GetGrid() == grid && entity.GetHPBarVisibility() switch
    {
        HPBarVisibility.FORCE => true,
        HPBarVisibility.HIDDEN => false,
        _ => Controller.Level!.ShouldShowHPBars(),
    };
}
