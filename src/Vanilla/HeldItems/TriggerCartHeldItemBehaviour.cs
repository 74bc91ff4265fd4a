namespace Lumo.Vanilla.HeldItems;

/// <summary>Sends a cart off when the pointer rests on it for a while.</summary>
[AutoHeldItemBehaviourDefinition(VanillaHeldItemBehaviourNames.triggerCart)]
public class TriggerCartHeldItemBehaviour(string nsp, string name) : HeldItemBehaviourDefinition(nsp, name)
{
    public override HeldTargetFlag GetHeldTargetMask(LevelEngine level) => HeldTargetFlag.Cart;

    public override bool IsValidFor(IHeldItemTarget target, IHeldItemData data, PointerInteractionData pointer) =>
        target is HeldItemTargetEntity { Target: { Type: EntityTypes.CART } cart } && !cart.IsCartTriggered();

    public override HeldHighlight GetHighlight(IHeldItemTarget target, IHeldItemData data, PointerInteractionData pointer) =>
        target is HeldItemTargetEntity { Target: { Type: EntityTypes.CART } cart } ? HeldHighlight.Entity(cart) : HeldHighlight.None;

    public override void OnPointerEvent(IHeldItemTarget target, IHeldItemData data, PointerInteractionData pointerParams)
    {
        base.OnPointerEvent(target, data, pointerParams);
        if (!pointerParams.IsInvalidClickButton() && pointerParams.interaction == PointerInteraction.Hold
            && target is HeldItemTargetEntity { Target: { Type: EntityTypes.CART } cart } && !cart.IsCartTriggered())
            cart.ChargeUpCartTrigger();
    }
}
