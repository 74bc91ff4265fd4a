namespace Lumo.Vanilla.HeldItems;

/// <summary>A blueprint in the hand, ready to be placed.</summary>
public abstract class BlueprintHeldItemBehaviour(string nsp, string name)
    : HeldItemBehaviourDefinition(nsp, name), IBlueprintHeldItemBehaviour, IHeldTwinkleEntityBehaviour
{
    public abstract SeedPack? GetSeedPack(LevelEngine level, IHeldItemData data);

    public virtual bool ShouldMakeEntityTwinkle(Entity entity, IHeldItemData data) =>
        HeldItemActions.ShouldMakeEntityTwinkle(entity, GetSeedPack(entity.Level, data)?.Definition);

    protected virtual void CostBlueprint(LawnGrid grid, IHeldItemData data) { }

    /// <summary>Gives back what was paid, since nothing came of it.</summary>
    protected virtual void ReturnBlueprint(SeedPack pack, int index) { }

    public override bool IsValidFor(IHeldItemTarget target, IHeldItemData data, PointerInteractionData pointer) => target is HeldItemTargetGrid;

    public override HeldHighlight GetHighlight(IHeldItemTarget target, IHeldItemData data, PointerInteractionData pointer) =>
        target is HeldItemTargetGrid { Target: var grid } ? grid.GetSeedHeldHighlight(GetSeedPack(grid.Level, data)?.Definition) : HeldHighlight.None;

    public override void OnUpdate(LevelEngine level, IHeldItemData data)
    {
        base.OnUpdate(level, data);
        if (!GetSeedPack(level, data).CanPick())
            level.ResetHeldItem();
    }

    public override void OnPointerEvent(IHeldItemTarget target, IHeldItemData data, PointerInteractionData pointerParams)
    {
        base.OnPointerEvent(target, data, pointerParams);
        if (pointerParams.IsInvalidClickButton() || pointerParams.IsInvalidReleaseAction() || target is not HeldItemTargetGrid { Target: var grid })
            return;
        if (GetSeedPack(grid.Level, data) is not { } pack)
            return;
        if (!grid.CanPlaceBlueprint(pack.GetDefinitionID(), out var error))
        {
            HeldItemActions.ShowPlaceError(grid.Level, error);
            return;
        }

        var (type, index) = (data.Type, data.GetSeedPackIndex());
        CostBlueprint(grid, data);
        if (grid.UseEntityBlueprint(pack, data).IsInvalid())
            ReturnBlueprint(pack, index);
        ResetHeldItemIfType(grid.Level, type);
    }

    public override void OnSetModel(LevelEngine level, IHeldItemData data, IModelInterface model)
    {
        base.OnSetModel(level, data, model);
        if (GetSeedPack(level, data)?.IsCommandBlock() == true)
            HeldItemActions.ShowAsCommandBlock(model);
    }

    public override void GetModelID(LevelEngine level, IHeldItemData data, CallbackResult result)
    {
        base.GetModelID(level, data, result);
        if (GetSeedPack(level, data)?.Definition.GetModelID() is { } modelID)
            result.SetFinalValue(modelID);
    }

    public override void GetModelOffset(LevelEngine level, IHeldItemData data, CallbackResult result)
    {
        base.GetModelOffset(level, data, result);
        if (GetSeedPack(level, data)?.Definition is { } seed && seed.GetSeedType() == SeedTypes.ENTITY
            && level.Content.GetEntityDefinition(seed.GetSeedEntityID()) is { } entity)
            result.SetFinalValue(-entity.GetGridPivotOffset());
    }
}
