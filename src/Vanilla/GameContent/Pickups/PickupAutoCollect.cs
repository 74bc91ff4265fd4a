namespace Lumo.Vanilla.GameContent.Pickups;

/// <summary>Collects itself where the stage says so, and once the level is won.</summary>
[AutoEntityBehaviourDefinition("pickup_auto_collect")]
public class PickupAutoCollect(string nsp, string name) : EntityBehaviourDefinition(nsp, name)
{
    public override void Update(Entity entity)
    {
        base.Update(entity);
        if (!entity.IsCollected() && !entity.NoCollect() && IsWanted(entity) && entity.CanAutoCollect() && entity.CanCollect())
            entity.Collect();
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
