namespace Lumo.Vanilla.HeldItems;

/// <summary>A blueprint that was lying on the lawn. It stays there until it is placed.</summary>
[AutoHeldItemBehaviourDefinition(VanillaHeldItemBehaviourNames.blueprintPickup)]
public class BlueprintPickupHeldItemBehaviour(string nsp, string name) : EntityHeldItemBehaviour(nsp, name), IHeldTwinkleEntityBehaviour
{
    public override HeldTargetFlag GetHeldTargetMask(LevelEngine level) => HeldTargetFlag.Pickup;

    public override bool IsValidFor(IHeldItemTarget target, IHeldItemData data, PointerInteractionData pointer) => target switch
    {
        HeldItemTargetGrid or HeldItemTargetLawn or HeldItemTargetBlueprint => true,
        HeldItemTargetEntity { Target: var entity } =>
            pointer.pointer.type == PointerTypes.TOUCH && entity == GetEntity(target, data) && !BlueprintPickup.IgnoresTouchRaycast(entity),
        _ => false,
    };

    public override HeldHighlight GetHighlight(IHeldItemTarget target, IHeldItemData data, PointerInteractionData pointer) =>
        target is HeldItemTargetGrid { Target: var grid } && GetEntity(target, data) is { } pickup
            ? grid.GetSeedHeldHighlight(BlueprintPickup.GetSeedDefinition(pickup))
            : HeldHighlight.None;

    public override void OnBegin(LevelEngine level, IHeldItemData data)
    {
        base.OnBegin(level, data);
        // It may have been put away in the middle of a drag, and the finger that takes it again shall not plant it beneath itself.
        if (GetEntity(level, data) is { } pickup)
            BlueprintPickup.SetIgnoreTouchRaycast(pickup, false);
    }

    public override void OnUpdate(LevelEngine level, IHeldItemData data)
    {
        base.OnUpdate(level, data);
        if (GetEntity(level, data)?.Exists() != true)
            level.ResetHeldItem();
    }

    public override void OnPointerEvent(IHeldItemTarget target, IHeldItemData data, PointerInteractionData pointerParams)
    {
        base.OnPointerEvent(target, data, pointerParams);
        if (pointerParams.IsInvalidClickButton())
            return;
        switch (target)
        {
            case HeldItemTargetGrid { Target: var grid } when !pointerParams.IsInvalidReleaseAction():
                Place(grid, data);
                break;
            case HeldItemTargetEntity { Target: var pickup }:
                TouchPickup(pickup, pointerParams.interaction);
                break;
            case HeldItemTargetLawn or HeldItemTargetBlueprint when !pointerParams.IsInvalidReleaseAction():
                HeldItemActions.CancelWithSound(target.GetLevel());
                break;
        }
    }

    public bool ShouldMakeEntityTwinkle(Entity entity, IHeldItemData data) =>
        HeldItemActions.ShouldMakeEntityTwinkle(entity, BlueprintPickup.GetSeedDefinition(GetEntity(entity.Level, data)));

    public override void OnSetModel(LevelEngine level, IHeldItemData data, IModelInterface model)
    {
        base.OnSetModel(level, data, model);
        if (GetEntity(level, data) is { } pickup && BlueprintPickup.IsCommandBlock(pickup))
            HeldItemActions.ShowAsCommandBlock(model);
    }

    public override void GetModelID(LevelEngine level, IHeldItemData data, CallbackResult result)
    {
        base.GetModelID(level, data, result);
        if (BlueprintPickup.GetSeedDefinition(GetEntity(level, data))?.GetModelID() is { } modelID)
            result.SetFinalValue(modelID);
    }

    private void Place(LawnGrid grid, IHeldItemData data)
    {
        var level = grid.Level;
        if (GetEntity(level, data) is not { } pickup)
            return;
        if (BlueprintPickup.GetSeedDefinition(pickup) is { } seed)
        {
            if (grid.CanPlaceBlueprint(seed.GetID(), out var error))
            {
                var type = data.Type;
                if (!grid.UseEntityBlueprintDefinition(seed, data, BlueprintPickup.IsCommandBlock(pickup), 0).IsInvalid())
                    pickup.Remove();
                ResetHeldItemIfType(level, type);
                return;
            }

            HeldItemActions.ShowPlaceError(level, error);
        }

        BlueprintPickup.SetIgnoreTouchRaycast(pickup, false);
    }

    // A finger that drags the pickup away must reach the cells under it.
    private static void TouchPickup(Entity pickup, PointerInteraction interaction)
    {
        if (interaction == PointerInteraction.BeginDrag)
            BlueprintPickup.SetIgnoreTouchRaycast(pickup, true);
        else if (interaction == PointerInteraction.Down)
            HeldItemActions.CancelWithSound(pickup.Level);
    }
}
