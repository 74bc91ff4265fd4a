namespace Lumo.Vanilla.HeldItems;

/// <summary>The pickaxe also breaks enemies that are made for it.</summary>
[AutoHeldItemBehaviourDefinition(VanillaHeldItemBehaviourNames.digEnemy)]
public class DigEnemyHeldItemBehaviour(string nsp, string name) : HeldItemBehaviourDefinition(nsp, name)
{
    public override HeldTargetFlag GetHeldTargetMask(LevelEngine level) => HeldTargetFlag.Enemy;

    public override bool IsValidFor(IHeldItemTarget target, IHeldItemData data, PointerInteractionData pointer) =>
        target is HeldItemTargetEntity { Target: var entity } && CanUseOnEntity(entity);

    public override HeldHighlight GetHighlight(IHeldItemTarget target, IHeldItemData data, PointerInteractionData pointer) =>
        target is HeldItemTargetEntity { Target: var entity } ? HeldHighlight.Entity(entity) : HeldHighlight.None;

    public override void OnPointerEvent(IHeldItemTarget target, IHeldItemData data, PointerInteractionData pointerParams)
    {
        base.OnPointerEvent(target, data, pointerParams);
        if (pointerParams.IsInvalidClickButton() || pointerParams.IsInvalidReleaseAction() || target is not HeldItemTargetEntity { Target: var enemy })
            return;
        enemy.Level.ResetHeldItem();
        PickaxeHeldItemBehaviour.Dig(enemy);
    }

    public static bool CanUseOnEntity(Entity entity) =>
        PickaxeHeldItemBehaviour.CanDig(entity) && entity.Type == EntityTypes.ENEMY && entity.CanBeKilledByPickaxe();
}
