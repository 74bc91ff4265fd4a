namespace Lumo.Vanilla.HeldItems;

/// <summary>Chooses where a force pad drags what it holds.</summary>
[AutoHeldItemBehaviourDefinition(VanillaHeldItemBehaviourNames.forcePad)]
public class ForcePadHeldItemBehaviour(string nsp, string name) : EntityHeldItemBehaviour(nsp, name)
{
    private const int DRAG_TIME = 30;

    public override bool IsValidFor(IHeldItemTarget target, IHeldItemData data, PointerInteractionData pointer) => target is HeldItemTargetGrid;

    public override HeldHighlight GetHighlight(IHeldItemTarget target, IHeldItemData data, PointerInteractionData pointer) =>
        target is HeldItemTargetGrid grid ? HeldHighlight.Green(grid.Target, 0, 1) : HeldHighlight.None;

    public override void OnPointerEvent(IHeldItemTarget target, IHeldItemData data, PointerInteractionData pointerParams)
    {
        base.OnPointerEvent(target, data, pointerParams);
        if (pointerParams.IsInvalidClickButton() || pointerParams.IsInvalidReleaseAction() || target is not HeldItemTargetGrid grid)
            return;
        if (GetEntity(target, data) is { } pad)
        {
            ForcePad.SetDragTargetLocked(pad, true);
            ForcePad.SetDragTarget(pad, grid.Target.GetEntityPosition());
            ForcePad.SetDragTimeout(pad, DRAG_TIME);
            pad.PlaySound(VanillaSoundID.magnetic);
        }

        target.GetLevel().ResetHeldItem();
    }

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
}
