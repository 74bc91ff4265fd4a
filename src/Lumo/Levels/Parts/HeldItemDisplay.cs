using Lumo.Vanilla.GameContent.Pickups;

namespace Lumo.Levels.Parts;

/// <summary>What the player holds, as it is seen.</summary>
public sealed class HeldItemDisplay : LevelControllerPart
{
    private static readonly Vector2 offScreen = new(-1000, -1000);

    // What is not placed yet lets the lawn shine through.
    private static readonly Color unplaced = new(1, 1, 1, 0.65f);

    private IModelInterface heldItemModelInterface = null!;
    private HeldItemCursorSource? heldItemCursorSource;

    public override void Init(LevelController controller)
    {
        base.Init(controller);
        heldItemModelInterface = new HeldItemModelInterface(controller);
        UI.SetHeldItemModel(new ModelBuilder(Main.ResourceManager, null, controller.GetCamera(), 0));
    }

    public IModelInterface GetHeldItemModelInterface() => heldItemModelInterface;

    public void SetHeldItemUI(HeldItemDefinition definition, IHeldItemData data)
    {
        var modelID = definition.GetModelID(Level, data);
        SetHeldItemModel(modelID, definition, data);
        UpdateHeldItemIcons(definition, data);
        UpdateHeldItemRaycaster(definition, data, definition.GetRadius(Level, data));
        UpdateHeldItemCursor(data.Type, modelID);
        Controller.Pointers.UpdateHeldHighlight();
        Controller.Entities.UpdateEntityHeldTargetColliders(definition.GetHeldTargetMask(Level));
    }

    public override void UpdateLogic() => UI.UpdateHeldItemModelFixed();

    public override void UpdateFrame(float deltaTime, float simulationSpeed)
    {
        UpdateHeldItemCursorEnabled();
        if (Controller.IsGameOver())
            return;
        var isRunning = Controller.IsGameRunning();
        if (isRunning)
            UpdateHeldItemPosition();
        var speed = isRunning ? simulationSpeed : 0;
        UI.UpdateHeldItemModelFrame(speed * deltaTime);
        UI.SetHeldItemModelSimulationSpeed(speed);
    }

    private void SetHeldItemModel(NamespaceID? modelID, HeldItemDefinition definition, IHeldItemData data)
    {
        UI.SetHeldItemModel(new ModelBuilder(Main.ResourceManager, modelID, Controller.GetCamera(), 0));
        if (UI.GetHeldItemModel() is not { } shown)
            return;
        shown.Object.LocalPosition = Controller.LawnToTransDistance(definition.GetModelOffset(Level, data) + GetPlaceInCell(definition, data));
        shown.SetShaderInt(ShaderProperties.LIGHT_DISABLED, 1);
        if (GetHeldSeed(definition, data) is not null)
            shown.SetShaderColor(ShaderProperties.TINT, unplaced);
        shown.ApplyShaderProperties();
        definition.PostSetModel(Level, data, heldItemModelInterface);
    }

    private void UpdateHeldItemIcons(HeldItemDefinition definition, IHeldItemData data)
    {
        UI.SetHeldItemTrigger(CanTriggerInstantly(definition, data), data.IsInstantTrigger());
        UI.SetHeldItemImbued(data.IsInstantEvoke());
    }

    private bool CanTriggerInstantly(HeldItemDefinition definition, IHeldItemData data) =>
        definition.GetSeedPack(Level, data) is { } pack
            ? pack.IsTriggerActive() && pack.CanInstantTrigger()
            : GetHeldSeed(definition, data) is { } seed && seed.IsTriggerActive() && seed.CanInstantTrigger();

    // A blueprint is seen as it would stand in the cell whose middle is under the pointer.
    private Vector3 GetPlaceInCell(HeldItemDefinition definition, IHeldItemData data) => GetHeldSeed(definition, data) is null
        ? Vector3.Zero
        : new(0, 0, Level.GetEntityLaneZ(0) - Level.GetLaneZ(0) - Level.GetGridHeight() / 2);

    private SeedDefinition? GetHeldSeed(HeldItemDefinition definition, IHeldItemData data) => data.Type == VanillaHeldTypes.blueprintPickup
        ? BlueprintPickup.GetSeedDefinition(data.GetHoldingEntity(Level))
        : definition.GetSeedPack(Level, data)?.Definition;

    private void UpdateHeldItemRaycaster(HeldItemDefinition definition, IHeldItemData data, float radius)
    {
        var mask = Layers.GetMask(Layers.RAYCAST_RECEIVER, Layers.GRID, Layers.DEFAULT, Layers.PICKUP);
        Preset.SetRaycasterMask(mask);
        var raycaster = Controller.levelRaycaster!;
        raycaster.EventMask = mask;
        raycaster.SetHeldItem(definition, data, radius * Controller.LawnToTransScale);
    }

    private void UpdateHeldItemCursor(NamespaceID heldType, NamespaceID? modelID)
    {
        if (heldType != LogicHeldTypes.none && NamespaceID.IsValid(modelID))
        {
            if (heldItemCursorSource is null)
                Main.CursorManager.AddCursorSource(heldItemCursorSource = new HeldItemCursorSource(Controller));
            return;
        }
        if (heldItemCursorSource is null)
            return;
        Main.CursorManager.RemoveCursorSource(heldItemCursorSource);
        heldItemCursorSource = null;
    }

    private void UpdateHeldItemCursorEnabled() => heldItemCursorSource?.SetEnabled(Controller.Phase == LevelPhase.Battle && Controller.IsGameRunning());

    private void UpdateHeldItemPosition()
    {
        var input = Main.InputManager;
        var isAway = input.GetActivePointerType() == PointerTypes.TOUCH && input.Touches.Count == 0 && !input.GetMouseButton(MouseButtons.LEFT)
            && !Level.KeepHeldItemInScreen();
        // Another finger may rest somewhere, such as the thumb that holds a tablet. Off the lawn, the one that came last is meant.
        var pointer = Controller.Pointers.Finger is { } finger ? InputHelper.GetPointerPosition(finger)
            : input.Touches is [.., var last] ? last.position : input.GetPointerScreenPosition();
        UI.SetHeldItemPosition(isAway ? offScreen : Controller.GetCamera()!.ScreenToWorldPoint(pointer).XY);
    }
}
