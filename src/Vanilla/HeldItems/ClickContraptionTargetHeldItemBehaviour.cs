namespace Lumo.Vanilla.HeldItems;

/// <summary>Chooses the cell on which a contraption will act.</summary>
public abstract class ClickContraptionTargetHeldItemBehaviour(string nsp, string name)
    : EntityHeldItemBehaviour(nsp, name), IHeldTwinkleEntityBehaviour
{
    public override bool IsValidFor(IHeldItemTarget target, IHeldItemData data, PointerInteractionData pointer) =>
        target is HeldItemTargetGrid or HeldItemTargetLawn or HeldItemTargetBlueprint;

    public override HeldHighlight GetHighlight(IHeldItemTarget target, IHeldItemData data, PointerInteractionData pointer) =>
        target is HeldItemTargetGrid grid ? HeldHighlight.Green(grid.Target, 0, 1) : HeldHighlight.None;

    public override void OnPointerEvent(IHeldItemTarget target, IHeldItemData data, PointerInteractionData pointerParams)
    {
        base.OnPointerEvent(target, data, pointerParams);
        if (pointerParams.IsInvalidClickButton() || pointerParams.IsInvalidReleaseAction())
            return;
        switch (target)
        {
            case HeldItemTargetGrid grid:
                OnUseOnGrid(grid, data, pointerParams);
                target.GetLevel().ResetHeldItem();
                break;
            case HeldItemTargetLawn { Area: LawnArea.Side or LawnArea.Bottom }:
            case HeldItemTargetBlueprint:
                HeldItemActions.CancelWithSound(target.GetLevel());
                break;
        }
    }

    protected abstract void OnUseOnGrid(HeldItemTargetGrid target, IHeldItemData data, PointerInteractionData pointerParams);

    public override void OnUpdate(LevelEngine level, IHeldItemData data)
    {
        base.OnUpdate(level, data);
        ResetWithoutEntity(level, data);
    }

    public override void GetModelID(LevelEngine level, IHeldItemData data, CallbackResult result)
    {
        base.GetModelID(level, data, result);
        result.SetFinalValue(VanillaModelID.targetHeldItem);
    }

    public bool ShouldMakeEntityTwinkle(Entity entity, IHeldItemData data) => GetEntity(entity.Level, data) == entity;
}
