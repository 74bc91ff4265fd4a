/*
 * Turns pointer events on cells, entities, lawn areas and blueprints into held item targets, which
 * Tell hands to the level engine. Beside that, the callbacks remember on Enter what is pointed at
 * and, except for entities, by which pointer, and forget it on Exit. Every such change ends in
 * UpdateHeldHighlight, so the highlight is worked out from these fields and not from the event
 * itself. The target is told first and the fields change after it.
 */
using Lumo.Platform.Pointers;

namespace Lumo.Levels;

/// <summary>Knows what lies under the pointers, tells the held item of it, and shows where that would act.</summary>
public sealed partial class LawnPointers(LevelController controller)
{
    /// <summary>
    /// Marks a missing index and a missing pointer id alike, so that index 0 stays free for a real
    /// cell or card.
    /// </summary>
    private const int NOTHING = -1;

    private int pointingGrid = NOTHING;
    private int pointingGridPointerId = NOTHING;
    private int pointingBlueprint = NOTHING;
    private int pointingBlueprintPointerId = NOTHING;
    private bool pointingBlueprintConveyor;
    private bool isPointingLawnArea;
    /// <summary>
    /// Has a meaning only while isPointingLawnArea is true, since leaving an area does not reset
    /// it.
    /// </summary>
    private LawnArea pointingLawnArea;
    private int pointingLawnPointerId = NOTHING;
    private EntityController? hoveredEntity;

    private LevelEngine Level => controller.GetEngine();
    private GridLayoutController Lawn => controller.gridLayout!;

    /// <summary>
    /// The view is looked up by lane and column, the engine's cell by column and lane; swapping
    /// them compiles, as both are integers.
    /// </summary>
    public void UI_OnGridPointerInteractionCallback(int lane, int column, PointerEvent pointer, PointerInteraction interaction)
    {
        if (Lawn.GetGrid(lane, column) is { } view && controller.IsGameRunning() && Level.GetGrid(column, lane) is { } grid)
        {
            var hit = pointer.Hit;
            Tell(new HeldItemTargetGrid(grid, view.TransformWorld2ColliderPosition(hit.WorldPosition), hit.ScreenPosition), pointer, interaction);
        }
        // Stands outside the check above, so a cell is also forgotten while the game is not
        // running. Entering needs no running game either, only an engine, because the index comes
        // from it.
        if (interaction == PointerInteraction.Exit)
            LeaveGrid();
        else if (interaction == PointerInteraction.Enter && controller.HasEngine())
        {
            (pointingGrid, pointingGridPointerId) = (Level.GetGridIndex(column, lane), pointer.PointerId);
            UpdateHeldHighlight();
        }
    }

    public void OnEntityPointerInteraction(EntityController view, PointerEvent pointer, PointerInteraction interaction)
    {
        // The held item hears of entities only in a running game, but the hovered one is tracked
        // at all times.
        if (controller.IsGameRunning())
            Tell(view.GetHeldItemTarget(pointer), pointer, interaction);
        if (interaction is not (PointerInteraction.Enter or PointerInteraction.Exit))
            return;
        hoveredEntity = interaction == PointerInteraction.Enter ? view : null;
        UpdateHeldHighlight();
    }

    public void UI_OnRaycastReceiverPointerInteractionCallback(LawnArea area, PointerEvent pointer, PointerInteraction interaction)
    {
        if (!controller.IsGameRunning())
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

    /// <summary>
    /// The index is kept together with the conveyor flag, as the target needs both to tell which
    /// card is meant.
    /// </summary>
    public void UI_OnBlueprintPointerInteractionCallback(int index, PointerEvent pointer, PointerInteraction interaction, bool isConveyor)
    {
        if (!controller.IsGameRunning())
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

    private void Tell(IHeldItemTarget target, PointerEvent pointer, PointerInteraction interaction) =>
        Level.DoHeldItemPointerEvent(target, InputHelper.GetPointerInteractionParamsFromPointerId(pointer.PointerId, interaction));
}
