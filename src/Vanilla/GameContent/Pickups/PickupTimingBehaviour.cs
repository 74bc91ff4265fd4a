/*
 * Keeps two clocks: the collected time that PickupFlight reads, which grows by one a tick, and the
 * Timeout of a lying pickup, which ends in removal.
 */
namespace Lumo.Vanilla.GameContent.Pickups;

/// <summary>A pickup lies for a while; while the player holds it, its time stands still.</summary>
[AutoEntityBehaviourDefinition("pickup_timing")]
public class PickupTimingBehaviour(string nsp, string name) : EntityBehaviourDefinition(nsp, name)
{
    public override void Init(Entity entity)
    {
        base.Init(entity);
        entity.Timeout = entity.GetMaxTimeout();
    }

    public override void Update(Entity entity)
    {
        base.Update(entity);
        if (entity.IsCollected())
        {
            entity.AddPickupCollectedTime(1);
            return;
        }

        // A Timeout that is already negative means no expiry, so such pickups stay.
        if (entity.IsImportantPickup() || entity.Timeout < 0 || entity.Level.IsHoldingEntity(entity))
            return;
        entity.Timeout--;
        if (entity.Timeout <= 0)
            entity.Remove();
    }
}
