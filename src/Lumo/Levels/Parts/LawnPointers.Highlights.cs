namespace Lumo.Levels.Parts;

// Shows where the held item would act.
public sealed partial class LawnPointers
{
    private static readonly Color hidden = new(0, 0, 0, 0);
    private static readonly Color allowed = new(0, 1, 0);
    private static readonly Color refused = new(1, 0, 0);

    private EntityController? highlightedEntity;

    private HeldHighlight GetCurrentHeldHighlight()
    {
        if (!Controller.IsGameRunning())
            return HeldHighlight.None;
        if (hoveredEntity is { IsDestroyed: false } && hoveredEntity.GetHoveredPointerCount() > 0)
            return GetEntityHeldHighlight(hoveredEntity, hoveredEntity.GetHoveredPointerData(0).PointerId);
        if (pointingGrid >= 0)
            return GetGridHeldHighlight(pointingGrid, pointingGridPointerId);
        if (pointingBlueprint >= 0)
            return GetBlueprintHeldHighlight(pointingBlueprint, pointingBlueprintConveyor, pointingBlueprintPointerId);
        return isPointingLawnArea ? GetLawnAreaHeldHighlight(pointingLawnArea, pointingLawnPointerId) : HeldHighlight.None;
    }

    public void UpdateHeldHighlight() => UpdateHeldHighlight(GetCurrentHeldHighlight());

    private void UpdateHeldHighlight(HeldHighlight highlight)
    {
        // Its view may show somebody else by now, or nobody.
        if (hoveredEntity is not null && (!hoveredEntity.IsActiveAndEnabled || hoveredEntity.GetHoveredPointerCount() == 0))
        {
            hoveredEntity = null;
            highlight = GetCurrentHeldHighlight();
        }
        UpdateGridHighlight(highlight);
        UpdateEntityHighlight(highlight);
        UI.SetHeldItemRefused(highlight is { mode: HeldHighlightMode.Grid, grids: { } grids } && Array.Exists(grids, static item => !item.valid));
    }

    private HeldHighlight GetEntityHeldHighlight(EntityController view, int pointerId)
    {
        var (screen, world) = FindPointer(pointerId);
        return GetHeldHighlight(view.GetHeldItemTarget(world, screen), pointerId);
    }

    private HeldHighlight GetGridHeldHighlight(int index, int pointerId)
    {
        var (lane, column) = (Level.GetGridLaneByIndex(index), Level.GetGridColumnByIndex(index));
        if (Level.GetGrid(column, lane) is not { } grid || Lawn.GetGrid(lane, column) is not { } view)
            return HeldHighlight.None;
        var (screen, world) = FindPointer(pointerId);
        return GetHeldHighlight(new HeldItemTargetGrid(grid, view.TransformWorld2ColliderPosition(world), screen), pointerId);
    }

    private HeldHighlight GetBlueprintHeldHighlight(int index, bool isConveyor, int pointerId) =>
        GetHeldHighlight(new HeldItemTargetBlueprint(Level, index, isConveyor), pointerId);

    private HeldHighlight GetLawnAreaHeldHighlight(LawnArea area, int pointerId) => GetHeldHighlight(new HeldItemTargetLawn(Level, area), pointerId);

    private HeldHighlight GetHeldHighlight(IHeldItemTarget target, int pointerId) =>
        Level.GetHeldHighlight(target, InputHelper.GetPointerDataFromPointerId(pointerId));

    private (Vector3 Screen, Vector2 World) FindPointer(int pointerId)
    {
        var screen = InputHelper.GetPointerPosition(pointerId);
        return (screen, Controller.GetCamera()!.ScreenToWorldPoint(screen).XY);
    }

    private void UpdateGridHighlight(HeldHighlight highlight)
    {
        ClearGridHighlight();
        if (highlight is not { mode: HeldHighlightMode.Grid, grids: { } highlighted })
            return;
        if (Main.InputManager.GetActivePointerType() == PointerTypes.TOUCH)
        {
            foreach (var item in highlighted)
                HighlightAxisGrids(item.grid);
        }
        foreach (var item in highlighted)
        {
            if (Lawn.GetGrid(item.grid.Lane, item.grid.Column) is not { } view)
                continue;
            view.SetColor(item.valid ? allowed : refused);
            view.SetDisplaySection(item.rangeStart, item.rangeEnd);
        }
    }

    private void ClearGridHighlight()
    {
        foreach (var view in Lawn.GetGrids())
        {
            view.SetColor(hidden);
            view.SetDisplaySection(0, 1);
        }
    }

    private void HighlightAxisGrids(LawnGrid grid)
    {
        foreach (var view in Lawn.GetGrids())
        {
            if (view.Lane == grid.Lane != (view.Column == grid.Column))
                view.SetColor(Controller.Grids.gridColorTransparent);
        }
    }

    private void UpdateEntityHighlight(HeldHighlight highlight) =>
        SetHighlightedEntity(highlight is { mode: HeldHighlightMode.Entity, entity: { } entity } ? Controller.Entities.GetEntityController(entity) : null);

    private void SetHighlightedEntity(EntityController? view)
    {
        if (view == highlightedEntity)
            return;
        highlightedEntity?.SetHighlight(false);
        highlightedEntity = view;
        highlightedEntity?.SetHighlight(true);
    }
}
