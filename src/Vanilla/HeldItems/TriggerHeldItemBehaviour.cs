namespace Lumo.Vanilla.HeldItems;

/// <summary>Sets off a contraption.</summary>
[AutoHeldItemBehaviourDefinition(VanillaHeldItemBehaviourNames.trigger)]
public class TriggerHeldItemBehaviour(string nsp, string name) : ToEntityHeldItemBehaviour(nsp, name), IHeldTwinkleEntityBehaviour
{
    public override HeldTargetFlag GetHeldTargetMask(LevelEngine level) => HeldTargetFlag.Plant;

    public override bool CanUseOnEntity(Entity entity) => entity.IsUsablePlayerContraption() && entity.CanTrigger();
    public override void UseOnEntity(Entity entity) => entity.Trigger();

    public override void GetModelID(LevelEngine level, IHeldItemData data, CallbackResult result)
    {
        base.GetModelID(level, data, result);
        result.SetFinalValue(VanillaModelID.triggerHeldItem);
    }

    public bool ShouldMakeEntityTwinkle(Entity entity, IHeldItemData data) =>
        CanUseOnEntity(entity) || (BlueprintPickup.GetSeedDefinition(entity) is { } seed && seed.IsTriggerActive() && seed.CanInstantTrigger());
}
