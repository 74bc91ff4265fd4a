namespace Lumo.Vanilla.HeldItems;

/// <summary>A tool for one entity: the mouse points at it, a finger lets go over its cell.</summary>
public abstract class ToEntityHeldItemBehaviour(string nsp, string name) : HeldItemBehaviourDefinition(nsp, name)
{
    public abstract bool CanUseOnEntity(Entity entity);
    public abstract void UseOnEntity(Entity entity);

    public override bool IsValidFor(IHeldItemTarget target, IHeldItemData data, PointerInteractionData pointer) => target switch
    {
        HeldItemTargetEntity { Target: var entity } => pointer.pointer.type == PointerTypes.MOUSE && CanUseOnEntity(entity),
        HeldItemTargetGrid => pointer.pointer.type == PointerTypes.TOUCH,
        HeldItemTargetLawn => true,
        _ => false,
    };

    public override HeldHighlight GetHighlight(IHeldItemTarget target, IHeldItemData data, PointerInteractionData pointer)
    {
        if (target is HeldItemTargetEntity entity)
            return HeldHighlight.Entity(entity.FindAimed(CanUseOnEntity));
        if (target is not HeldItemTargetGrid grid)
            return HeldHighlight.None;
        return grid.Target.FindPointerTargetEntity(grid.LocalPointerPosition.Y, CanUseOnEntity, out var start, out var end) is null
            ? HeldHighlight.Red(grid.Target)
            : HeldHighlight.Green(grid.Target, start, end);
    }

    public override void OnPointerEvent(IHeldItemTarget target, IHeldItemData data, PointerInteractionData pointerParams)
    {
        base.OnPointerEvent(target, data, pointerParams);
        if (pointerParams.IsInvalidClickButton())
            return;
        switch (target)
        {
            case HeldItemTargetLawn when !pointerParams.IsInvalidReleaseAction():
                HeldItemActions.CancelWithSound(target.GetLevel());
                break;
            case HeldItemTargetEntity entity when pointerParams.interaction == PointerInteraction.Down:
                Use(target.GetLevel(), entity.FindAimed(CanUseOnEntity));
                break;
            case HeldItemTargetGrid grid when pointerParams.interaction == PointerInteraction.Release:
                Use(target.GetLevel(), grid.FindAimed(CanUseOnEntity));
                break;
        }
    }

    private void Use(LevelEngine level, Entity? entity)
    {
        level.ResetHeldItem();
        if (entity is not null && CanUseOnEntity(entity))
            UseOnEntity(entity);
    }
}
