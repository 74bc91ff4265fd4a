namespace Lumo.Vanilla.HeldItems;

/// <summary>Collects what the pointer touches or sweeps over.</summary>
[AutoHeldItemBehaviourDefinition(VanillaHeldItemBehaviourNames.pickup)]
public class PickupHeldItemBehaviour(string nsp, string name) : HeldItemBehaviourDefinition(nsp, name)
{
    public override HeldTargetFlag GetHeldTargetMask(LevelEngine level) => HeldTargetFlag.Pickup;

    public override bool IsValidFor(IHeldItemTarget target, IHeldItemData data, PointerInteractionData pointer) =>
        !pointer.IsInvalidClickButton()
        && target is HeldItemTargetEntity { Target: { Type: EntityTypes.PICKUP } pickup }
        && !pickup.IsCollected()
        && !pickup.Level.IsHoldingEntity(pickup)
        && !pickup.NoCollect();

    public override void OnPointerEvent(IHeldItemTarget target, IHeldItemData data, PointerInteractionData pointerParams)
    {
        base.OnPointerEvent(target, data, pointerParams);
        if (target is not HeldItemTargetEntity { Target: { Type: EntityTypes.PICKUP } pickup }
            || pointerParams.interaction is not (PointerInteraction.Down or PointerInteraction.Hold or PointerInteraction.Streak))
            return;
        if (pickup.CanCollect())
            pickup.Collect();
        else if (!pickup.Level.IsPlayingSound(VanillaSoundID.buzzer))
            pickup.PlaySound(VanillaSoundID.buzzer);
    }
}
