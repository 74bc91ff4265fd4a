using Lumo.Platform.Pointers;
using Lumo.Platform.Scenes;

namespace Lumo.Grids;

/// <summary>Shows one lane of the lawn, cell by cell.</summary>
public sealed class LaneController : Component
{
    public ElementList? grids;

    public event Action<LaneController, int, PointerEvent, PointerInteraction>? OnPointerInteraction;

    public int Lane { get; private set; }

    public void SetLane(int lane)
    {
        Lane = lane;
        foreach (var grid in GetGrids())
            grid.Lane = lane;
    }

    public void InitGrids(IReadOnlyList<GridInitData> initData)
    {
        grids!.updateList(initData.Count, (column, item) =>
        {
            var grid = item.Get<GridController>()!;
            grid.Lane = Lane;
            grid.Column = column;
            grid.Init(initData[column]);
        }, item => item.Get<GridController>()!.OnPointerInteraction += OnGridPointerInteraction,
            item => item.Get<GridController>()!.OnPointerInteraction -= OnGridPointerInteraction);
    }

    public GridController? GetGrid(int column) => grids!.getElement<GridController>(column);

    /// <summary>All cells that are in use, from the left.</summary>
    public IEnumerable<GridController> GetGrids() => grids!.getElements<GridController>().OfType<GridController>().Where(static grid => grid.Object.Active);

    private void OnGridPointerInteraction(GridController grid, PointerEvent pointer, PointerInteraction interaction) =>
        OnPointerInteraction?.Invoke(this, grids!.indexOf(grid), pointer, interaction);
}
