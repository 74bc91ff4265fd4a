using Lumo.Platform.Pointers;

namespace Lumo.Levels.Parts;

/// <summary>Knows what lies under the pointers, tells the held item of it, and shows where that would act.</summary>
public sealed partial class LawnPointers : LevelControllerPart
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

    /// <summary>Fingers whose press has had its meaning: where they are lifted, nothing happens on the lawn.</summary>
    private readonly HashSet<int> spentFingers = [];

    /// <summary>The finger whose cell lights up.</summary>
    public int? Finger => pointingGridPointerId >= 0 ? pointingGridPointerId : null;

    private GridLayoutController Lawn => Controller.Grids.gridLayout!;

    public override void Init(LevelController controller)
    {
        base.Init(controller);
        ClearGridHighlight();
        Lawn.OnPointerInteraction += UI_OnGridPointerInteractionCallback;
        Preset.OnRaycastReceiverPointerInteraction += UI_OnRaycastReceiverPointerInteractionCallback;
        Preset.OnBlueprintPointerInteraction += UI_OnBlueprintPointerInteractionCallback;
    }

    public override void UpdateFrame(float deltaTime, float simulationSpeed)
    {
        UpdateHeldHighlight();
        if (!Controller.IsInputDisabled())
            UpdatePointerReleases();
        spentFingers.RemoveWhere(static id => !InputHelper.IsPointerDown(id) && !InputHelper.IsPointerHolding(id));
    }

    private void UI_OnGridPointerInteractionCallback(int lane, int column, PointerEvent pointer, PointerInteraction interaction)
    {
        if (Lawn.GetGrid(lane, column) is { } view && Controller.IsGameRunning() && Level.GetGrid(column, lane) is { } grid)
        {
            var hit = pointer.Hit;
            Tell(new HeldItemTargetGrid(grid, view.TransformWorld2ColliderPosition(hit.WorldPosition), hit.ScreenPosition), pointer, interaction);
        }
        if (interaction == PointerInteraction.Exit && pointer.PointerId == pointingGridPointerId)
            LeaveGrid();
        else if (interaction == PointerInteraction.Enter && Controller.HasEngine() && !spentFingers.Contains(pointer.PointerId))
        {
            (pointingGrid, pointingGridPointerId) = (Level.GetGridIndex(column, lane), pointer.PointerId);
            UpdateHeldHighlight();
        }
    }

    public void OnEntityPointerInteraction(EntityController view, PointerEvent pointer, PointerInteraction interaction)
    {
        // A finger acts where it is lifted, but the one that collects something shall not also plant or dig beneath it.
        if (interaction == PointerInteraction.Down && view.Entity.Type == EntityTypes.PICKUP && !view.Entity.IsBlueprintPickup())
            Spend(pointer);
        if (Controller.IsGameRunning())
            Tell(view.GetHeldItemTarget(pointer), pointer, interaction);
        if (interaction is PointerInteraction.Enter or PointerInteraction.Exit)
        {
            hoveredEntity = interaction == PointerInteraction.Enter ? view : null;
            UpdateHeldHighlight();
        }
        if (view.Entity.IsPreviewEnemy())
            OnPreviewPointerInteraction(view, pointer, interaction);
    }

    private void UI_OnRaycastReceiverPointerInteractionCallback(LawnArea area, PointerEvent pointer, PointerInteraction interaction)
    {
        if (!Controller.IsGameRunning())
            return;
        Tell(new HeldItemTargetLawn(Level, area), pointer, interaction);
        if (interaction == PointerInteraction.Exit)
            (isPointingLawnArea, pointingLawnPointerId) = (false, NOTHING);
        else if (interaction == PointerInteraction.Enter)
            (isPointingLawnArea, pointingLawnArea, pointingLawnPointerId) = (true, area, pointer.PointerId);
        else
            return;
        UpdateHeldHighlight();
    }

    private void UI_OnBlueprintPointerInteractionCallback(int index, PointerEvent pointer, PointerInteraction interaction, bool isConveyor)
    {
        if (!Controller.IsGameRunning())
            return;
        Tell(new HeldItemTargetBlueprint(Level, index, isConveyor), pointer, interaction);
        if (interaction == PointerInteraction.Exit)
            (pointingBlueprint, pointingBlueprintPointerId, pointingBlueprintConveyor) = (NOTHING, NOTHING, isConveyor);
        else if (interaction == PointerInteraction.Enter)
            (pointingBlueprint, pointingBlueprintPointerId, pointingBlueprintConveyor) = (index, pointer.PointerId, isConveyor);
        else
            return;
        UpdateHeldHighlight();
    }

    /// <summary>No cell is under a pointer any more, wherever the pointers are.</summary>
    public void LeaveGrid()
    {
        (pointingGrid, pointingGridPointerId) = (NOTHING, NOTHING);
        UpdateHeldHighlight();
    }

    private void Tell(IHeldItemTarget target, PointerEvent pointer, PointerInteraction interaction)
    {
        // The second click of two that closed a window.
        if (pointer.IsSecondClick && interaction is PointerInteraction.Down or PointerInteraction.Drag or PointerInteraction.Up)
            Spend(pointer);
        else
            Level.DoHeldItemPointerEvent(target, InputHelper.GetPointerInteractionParamsFromPointerId(pointer.PointerId, interaction));
    }

    private void Spend(PointerEvent pointer)
    {
        if (pointer.IsTouch)
            spentFingers.Add(pointer.PointerId);
    }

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
        {
            // One that the system takes away, for a gesture of its own or another window, was not lifted by the player.
            var touch = input.Touches[release.button];
            if (touch.phase == TouchPhase.Ended && !spentFingers.Contains(touch.fingerId))
                Release(release);
        }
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
