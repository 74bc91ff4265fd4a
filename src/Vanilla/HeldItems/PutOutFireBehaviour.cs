namespace Lumo.Vanilla.HeldItems;

/// <summary>Puts out a burning cell.</summary>
[AutoHeldItemBehaviourDefinition(VanillaHeldItemBehaviourNames.putOutFire)]
public class PutOutFireBehaviour(string nsp, string name) : HeldItemBehaviourDefinition(nsp, name)
{
    public override HeldTargetFlag GetHeldTargetMask(LevelEngine level) => HeldTargetFlag.Effect;

    public override bool IsValidFor(IHeldItemTarget target, IHeldItemData data, PointerInteractionData pointer) =>
        target is HeldItemTargetEntity { Target: var entity } && entity.IsEntityOf(VanillaEffectID.gridFire);

    public override HeldHighlight GetHighlight(IHeldItemTarget target, IHeldItemData data, PointerInteractionData pointer) =>
        target is HeldItemTargetEntity { Target: { Type: EntityTypes.EFFECT } entity } ? HeldHighlight.Entity(entity) : HeldHighlight.None;

    public override void OnPointerEvent(IHeldItemTarget target, IHeldItemData data, PointerInteractionData pointerParams)
    {
        base.OnPointerEvent(target, data, pointerParams);
        if (pointerParams.IsInvalidClickButton() || pointerParams.interaction != PointerInteraction.Down
            || target is not HeldItemTargetEntity { Target: { Type: EntityTypes.EFFECT } fire })
            return;
        fire.PlaySound(VanillaSoundID.fizz);
        fire.Remove();
    }
}
