namespace Lumo.Vanilla.HeldItems;

/// <summary>Clicks contraptions that react to it.</summary>
[AutoHeldItemBehaviourDefinition(VanillaHeldItemBehaviourNames.emptyHandEntity)]
public class EmptyHandEntityHeldItemBehaviour(string nsp, string name) : HeldItemBehaviourDefinition(nsp, name)
{
    public override HeldTargetFlag GetHeldTargetMask(LevelEngine level) => HeldTargetFlag.Vulnerable;

    public override bool IsValidFor(IHeldItemTarget target, IHeldItemData data, PointerInteractionData pointer) => target switch
    {
        HeldItemTargetEntity { Target: var entity } => pointer.pointer.type == PointerTypes.MOUSE && CanUseOnEntity(entity),
        HeldItemTargetGrid => pointer.pointer.type == PointerTypes.TOUCH,
        _ => false,
    };

    public override HeldHighlight GetHighlight(IHeldItemTarget target, IHeldItemData data, PointerInteractionData pointer) =>
        target is HeldItemTargetEntity entity ? HeldHighlight.Entity(entity.FindAimed(CanUseOnEntity)) : HeldHighlight.None;

    public override void OnPointerEvent(IHeldItemTarget target, IHeldItemData data, PointerInteractionData pointerParams)
    {
        base.OnPointerEvent(target, data, pointerParams);
        if (pointerParams.IsInvalidClickButton())
            return;
        var aimed = target switch
        {
            HeldItemTargetEntity entity => entity.FindAimed(CanUseOnEntity),
            HeldItemTargetGrid grid => grid.FindAimed(CanUseOnEntity),
            _ => null,
        };
        if (aimed is null || !aimed.CanEmptyHandClick() || !IsValidInteraction(aimed, pointerParams))
            return;
        // Emptied first, since the click may hand the player something new.
        aimed.Level.ResetHeldItem();
        aimed.EmptyHandClick();
    }

    private static bool IsValidInteraction(Entity entity, PointerInteractionData pointer) =>
        entity.Definition.GetBehaviour<IEmptyHandClickEntity>()?.IsValidPointerInteraction(entity, pointer) == true;

    public static bool CanUseOnEntity(Entity entity) => entity.ExistsAndAlive() && !entity.NoHeldTarget() && entity.CanEmptyHandClick();
}
