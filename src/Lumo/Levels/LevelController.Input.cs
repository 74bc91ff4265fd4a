using Lumo.Platform.Pointers;

namespace Lumo.Levels;

// What the pointers touch, as the rules see it.
public sealed partial class LevelController
{
    private const int NOTHING = -1;

    private readonly List<PointerHit> releaseHits = [];
    private int pointingGrid = NOTHING;
    private int pointingGridPointerId = NOTHING;
    private int pointingBlueprint = NOTHING;
    private int pointingBlueprintPointerId = NOTHING;
    private bool pointingBlueprintConveyor;
    private bool isPointingLawnArea;
    private LawnArea pointingLawnArea;
    private int pointingLawnPointerId = NOTHING;
    private EntityController? hoveredEntity;

    /// <summary>Once in each frame.</summary>
    public void UpdateInput()
    {
        if (ui!.IsLevelErrorLoadingDialogOpen && !Main.DebugManager.IsConsoleActive())
            UpdateLoadingErrorKeys();
        if (IsInputDisabled())
            return;
        UpdatePointerReleases();
        UpdateKeys();
    }

    public void UI_OnGridPointerInteractionCallback(int lane, int column, PointerEvent pointer, PointerInteraction interaction)
    {
        if (gridLayout!.GetGrid(lane, column) is { } view && IsGameRunning() && level.GetGrid(column, lane) is { } grid)
        {
            var hit = pointer.Hit;
            Tell(new HeldItemTargetGrid(grid, view.TransformWorld2ColliderPosition(hit.WorldPosition), hit.ScreenPosition), pointer, interaction);
        }
        if (interaction == PointerInteraction.Exit)
            ClearPointingGrid();
        else if (interaction == PointerInteraction.Enter && level is not null)
        {
            (pointingGrid, pointingGridPointerId) = (level.GetGridIndex(column, lane), pointer.PointerId);
            UpdateHeldHighlight();
        }
    }

    public void UI_OnEntityPointerInteractionCallback(EntityController view, PointerEvent pointer, PointerInteraction interaction)
    {
        if (IsGameRunning())
            Tell(view.GetHeldItemTarget(pointer), pointer, interaction);
        switch (interaction)
        {
            case PointerInteraction.Down:
                OpenPreviewInAlmanac(view.Entity, pointer);
                break;
            case PointerInteraction.Exit:
                hoveredEntity = null;
                UpdateHeldHighlight();
                if (view.Entity.IsPreviewEnemy())
                    HideTooltip();
                break;
            case PointerInteraction.Enter:
                hoveredEntity = view;
                UpdateHeldHighlight();
                if (!IsGameStarted() && view.Entity.IsPreviewEnemy() && ChooseBlueprintsInteractable)
                    ShowTooltip(new EntityTooltipSource(this, view));
                break;
        }
    }

    public void UI_OnRaycastReceiverPointerInteractionCallback(LawnArea area, PointerEvent pointer, PointerInteraction interaction)
    {
        if (!IsGameRunning())
            return;
        Tell(new HeldItemTargetLawn(level, area), pointer, interaction);
        if (interaction == PointerInteraction.Exit)
            (isPointingLawnArea, pointingLawnPointerId) = (false, NOTHING);
        else if (interaction == PointerInteraction.Enter)
            (isPointingLawnArea, pointingLawnArea, pointingLawnPointerId) = (true, area, pointer.PointerId);
        else
            return;
        UpdateHeldHighlight();
    }

    public void UI_OnBlueprintPointerInteractionCallback(int index, PointerEvent pointer, PointerInteraction interaction, bool isConveyor)
    {
        if (!IsGameRunning())
            return;
        Tell(new HeldItemTargetBlueprint(level, index, isConveyor), pointer, interaction);
        if (interaction == PointerInteraction.Exit)
            (pointingBlueprint, pointingBlueprintPointerId, pointingBlueprintConveyor) = (NOTHING, NOTHING, isConveyor);
        else if (interaction == PointerInteraction.Enter)
            (pointingBlueprint, pointingBlueprintPointerId, pointingBlueprintConveyor) = (index, pointer.PointerId, isConveyor);
        else
            return;
        UpdateHeldHighlight();
    }

    private void Tell(IHeldItemTarget target, PointerEvent pointer, PointerInteraction interaction) =>
        level.DoHeldItemPointerEvent(target, InputHelper.GetPointerInteractionParamsFromPointerId(pointer.PointerId, interaction));

    private void ClearPointingGrid()
    {
        (pointingGrid, pointingGridPointerId) = (NOTHING, NOTHING);
        UpdateHeldHighlight();
    }

    // Enemies that show themselves before the battle can be looked up.
    private void OpenPreviewInAlmanac(Entity entity, PointerEvent pointer)
    {
        var id = entity.Definition.GetID();
        if (IsGameStarted() || IsOtherMouseButton(pointer) || !entity.IsPreviewEnemy() || !ChooseBlueprintsInteractable || !IsInAlmanac(id))
            return;
        HideTooltip();
        OpenEnemyAlmanac(id);
        Sounds.Play2D(LogicSoundID.tap);
    }

    private bool IsInAlmanac(NamespaceID enemyID) => Saves.IsAlmanacUnlocked() && Resources.IsEnemyInAlmanac(enemyID) && Saves.IsEnemyUnlocked(enemyID);
    private static bool IsOtherMouseButton(PointerEvent pointer) => !pointer.IsTouch && pointer.Button != MouseButtons.LEFT;

    // A pointer that is let go tells the thing under it, wherever it was pressed.
    private void UpdatePointerReleases()
    {
        var input = Main.InputManager;
        if (input.Touches.Count == 0)
        {
            if (input.GetMouseButtonUp(MouseButtons.LEFT))
                Release(new(PointerTypes.MOUSE, MouseButtons.LEFT, input.MousePosition));
            return;
        }
        foreach (var release in InputHelper.GetTouchUps())
            Release(release);
    }

    private void Release(PointerPositionParams release)
    {
        var pointer = new PointerEvent(InputHelper.GetPointerIdByButtonAndType(release.button, release.type)) { Position = release.position };
        Tree.Share<PointerSystem>().Raycast(pointer, releaseHits);
        var hit = releaseHits.Find(static found => found.IsValid);
        if (!hit.IsValid)
            return;
        pointer.Hit = hit;
        hit.Object.GetInParents<IPointerReleaseHandler>()?.OnPointerRelease(pointer);
    }
}
