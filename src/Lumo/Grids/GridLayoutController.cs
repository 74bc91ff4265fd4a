using Lumo.Platform.Pointers;
using Lumo.Platform.Scenes;

namespace Lumo.Grids;

/// <summary>Shows the lawn, lane by lane.</summary>
public sealed class GridLayoutController : Component
{
    public ElementList? lanes;

    private GridController[] grids = [];

    /// <summary>Tells the lane and the column of the cell.</summary>
    public event Action<int, int, PointerEvent, PointerInteraction>? OnPointerInteraction;

    /// <param name="initData">The cells of each lane.</param>
    public void InitGridViews(IReadOnlyList<IReadOnlyList<GridInitData>> initData)
    {
        var all = new List<GridController>();
        lanes!.updateList(initData.Count, (index, item) =>
        {
            var lane = item.Get<LaneController>()!;
            lane.SetLane(index);
            lane.InitGrids(initData[index]);
            all.AddRange(lane.GetGrids());
        }, item => item.Get<LaneController>()!.OnPointerInteraction += OnLanePointerInteraction,
            item => item.Get<LaneController>()!.OnPointerInteraction -= OnLanePointerInteraction);
        grids = [.. all];
    }

    public LaneController? GetLane(int lane) => lanes!.getElement<LaneController>(lane);
    public GridController? GetGrid(int lane, int column) => GetLane(lane)?.GetGrid(column);

    /// <summary>Lane by lane, from the left.</summary>
    public GridController[] GetGrids() => grids;
    public LaneController[] GetLanes() => [.. lanes!.getElements<LaneController>().OfType<LaneController>()];

    private void OnLanePointerInteraction(LaneController lane, int column, PointerEvent pointer, PointerInteraction interaction) =>
        OnPointerInteraction?.Invoke(lanes!.indexOf(lane), column, pointer, interaction);
}
