namespace Lumo.Vanilla.HeldItems;

/// <summary>Brings out the best in a contraption, for one starshard.</summary>
[AutoHeldItemBehaviourDefinition(VanillaHeldItemBehaviourNames.starshard)]
public class StarshardHeldItemBehaviour(string nsp, string name) : ToEntityHeldItemBehaviour(nsp, name), IHeldTwinkleEntityBehaviour
{
    public override HeldTargetFlag GetHeldTargetMask(LevelEngine level) => HeldTargetFlag.Plant;

    public override bool CanUseOnEntity(Entity entity) => entity.IsUsablePlayerContraption() && entity.CanEvoke();

    public override void UseOnEntity(Entity entity)
    {
        entity.Level.AddStarshardCount(-1);
        entity.Evoke();
        entity.Level.Triggers.RunCallbackFiltered(VanillaLevelCallbacks.POST_USE_STARSHARD, new(entity), entity.GetDefinitionID());
    }

    public override void OnUpdate(LevelEngine level, IHeldItemData data)
    {
        base.OnUpdate(level, data);
        if (level.GetStarshardCount() < 1 || !level.CanUseStarshard() || level.GetStarshardHeldType() != data.Type)
            level.ResetHeldItem();
    }

    public override void GetModelID(LevelEngine level, IHeldItemData data, CallbackResult result)
    {
        base.GetModelID(level, data, result);
        var areaModel = VanillaModelID.GetStarshardHeldItem(level.AreaID);
        result.SetFinalValue(Global.Models.ModelExists(areaModel) ? areaModel : VanillaModelID.defaultStartShardHeldItem);
    }

    public bool ShouldMakeEntityTwinkle(Entity entity, IHeldItemData data) =>
        BlueprintPickup.GetSeedDefinition(entity) is { } seed && seed.WillInstantEvoke(entity.Level);
}
