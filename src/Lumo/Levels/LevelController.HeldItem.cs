using Lumo.Vanilla.GameContent.Pickups;

namespace Lumo.Levels;

// What the player holds, as it is seen.
public sealed partial class LevelController
{
    private static readonly Vector2 offScreen = new(-1000, -1000);

    // What is not placed yet lets the lawn shine through.
    private static readonly Color unplaced = new(1, 1, 1, 0.65f);

    private IModelInterface heldItemModelInterface = null!;
    private HeldItemCursorSource? heldItemCursorSource;

    public Model? GetHeldItemModel() => ui!.GetHeldItemModel();
    public IModelInterface GetHeldItemModelInterface() => heldItemModelInterface;

    public void SetHeldItemUI(HeldItemDefinition definition, IHeldItemData data)
    {
        var modelID = definition.GetModelID(level, data);
        SetHeldItemModel(modelID, definition, data);
        UpdateHeldItemIcons(definition, data);
        UpdateHeldItemRaycaster(definition, data, definition.GetRadius(level, data));
        UpdateHeldItemCursor(data.Type, modelID);
        pointers.UpdateHeldHighlight();
        UpdateEntityHeldTargetColliders(definition.GetHeldTargetMask(level));
    }

    /// <summary>Lets pointers touch only entities of the kinds that the held item is for.</summary>
    public void UpdateEntityHeldTargetColliders(HeldTargetFlag mask)
    {
        foreach (var view in entities)
            view.UpdateModelColliderActive(mask);
    }

    private void SetUpHeldItem()
    {
        heldItemModelInterface = new HeldItemModelInterface(this);
        ui!.SetHeldItemModel(new ModelBuilder(null, GetCamera(), 0));
    }

    private void SetHeldItemModel(NamespaceID? modelID, HeldItemDefinition definition, IHeldItemData data)
    {
        ui!.SetHeldItemModel(new ModelBuilder(modelID, GetCamera(), 0));
        if (ui.GetHeldItemModel() is not { } shown)
            return;
        shown.Object.LocalPosition = LawnToTransDistance(definition.GetModelOffset(level, data) + GetPlaceInCell(definition, data));
        shown.SetShaderInt(ShaderProperties.LIGHT_DISABLED, 1);
        if (GetHeldSeed(definition, data) is not null)
            shown.SetShaderColor(ShaderProperties.TINT, unplaced);
        shown.ApplyShaderProperties();
        definition.PostSetModel(level, data, heldItemModelInterface);
    }

    private void UpdateHeldItemIcons(HeldItemDefinition definition, IHeldItemData data)
    {
        ui!.SetHeldItemTrigger(CanTriggerInstantly(definition, data), data.IsInstantTrigger());
        ui.SetHeldItemImbued(data.IsInstantEvoke());
    }

    private bool CanTriggerInstantly(HeldItemDefinition definition, IHeldItemData data) =>
        definition.GetSeedPack(level, data) is { } pack
            ? pack.IsTriggerActive() && pack.CanInstantTrigger()
            : GetHeldSeed(definition, data) is { } seed && seed.IsTriggerActive() && seed.CanInstantTrigger();

    // A blueprint is seen as it would stand in the cell whose middle is under the pointer.
    private Vector3 GetPlaceInCell(HeldItemDefinition definition, IHeldItemData data) => GetHeldSeed(definition, data) is null
        ? Vector3.Zero
        : new(0, 0, level.GetEntityLaneZ(0) - level.GetLaneZ(0) - level.GetGridHeight() / 2);

    private SeedDefinition? GetHeldSeed(HeldItemDefinition definition, IHeldItemData data) => data.Type == VanillaHeldTypes.blueprintPickup
        ? BlueprintPickup.GetSeedDefinition(data.GetHoldingEntity(level))
        : definition.GetSeedPack(level, data)?.Definition;

    private void UpdateHeldItemRaycaster(HeldItemDefinition definition, IHeldItemData data, float radius)
    {
        var mask = Layers.GetMask(Layers.RAYCAST_RECEIVER, Layers.GRID, Layers.DEFAULT, Layers.PICKUP);
        GetUIPreset().SetRaycasterMask(mask);
        levelRaycaster!.EventMask = mask;
        levelRaycaster.SetHeldItem(definition, data, radius * LawnToTransScale);
    }

    private void UpdateHeldItemCursor(NamespaceID heldType, NamespaceID? modelID)
    {
        if (heldType != LogicHeldTypes.none && NamespaceID.IsValid(modelID))
        {
            if (heldItemCursorSource is null)
                Global.Cursors.AddCursorSource(heldItemCursorSource = new HeldItemCursorSource(this));
            return;
        }
        if (heldItemCursorSource is null)
            return;
        Global.Cursors.RemoveCursorSource(heldItemCursorSource);
        heldItemCursorSource = null;
    }

    private void UpdateHeldItemCursorEnabled() => heldItemCursorSource?.SetEnabled(Phase == LevelPhase.Battle && IsGameRunning());

    private void UpdateHeldItemPosition()
    {
        var input = Main.InputManager;
        var isAway = input.GetActivePointerType() == PointerTypes.TOUCH && input.Touches.Count == 0 && !input.GetMouseButton(MouseButtons.LEFT)
            && !level.KeepHeldItemInScreen();
        ui!.SetHeldItemPosition(isAway ? offScreen : GetCamera()!.ScreenToWorldPoint(input.GetPointerScreenPosition()).XY);
    }
}
