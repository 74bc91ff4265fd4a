namespace Lumo.Vanilla.GameContent.Pickups;

/// <summary>Collects itself where the stage says so, and once the level is won.</summary>
[AutoEntityBehaviourDefinition("pickup_auto_collect")]
public class PickupAutoCollect : EntityBehaviourDefinition
{
    public PickupAutoCollect(string nsp, string name) : base(nsp, name) => AddTrigger(LevelCallbacks.POST_LEVEL_CLEAR, PostLevelClearCallback);

    public override void Update(Entity entity)
    {
        base.Update(entity);
        if (!entity.IsCollected() && !entity.NoCollect() && IsWanted(entity) && entity.CanAutoCollect() && entity.CanCollect())
            entity.Collect();
    }

    // Money does not wait until it lies on the ground: the player may leave now.
    private static void PostLevelClearCallback(LevelCallbackParams param, CallbackResult result)
    {
        foreach (var pickup in param.level.GetEntities(EntityTypes.PICKUP))
        {
            if (pickup.GetMoneyValue() > 0 && !pickup.IsCollected() && !pickup.NoCollect() && !pickup.NoAutoCollect())
                pickup.Collect();
        }
    }

    private static bool IsWanted(Entity entity)
    {
        var level = entity.Level;
        return level.IsCleared
            || level.IsAutoCollectAll()
            || (entity.GetEnergyValue() > 0 && level.IsAutoCollectEnergy())
            || (entity.GetMoneyValue() > 0 && level.IsAutoCollectMoney())
            || (entity.IsEntityOf(VanillaPickupID.starshard) && level.IsAutoCollectStarshard());
    }
}
