/*
 * Lets a starshard be collected only while the count is below the number of slots: with 3 slots, a
 * count of 3 refuses it. Unlike the base, automatic collection doesn't wait for the ground.
 */
namespace Lumo.Vanilla.GameContent.Pickups;

/// <summary>Fills a starshard slot, if one is free.</summary>
[AutoEntityBehaviourDefinition("pickup_collect_starshard")]
public class CollectBehaviour_Starshard(string nsp, string name) : CollectBehaviour(nsp, name)
{
    public override bool CanAutoCollect(Entity pickup) => !pickup.NoAutoCollect();
    public override bool CanCollect(Entity pickup) => pickup.Level.GetStarshardCount() < pickup.Level.GetStarshardSlotCount();

    public override void PostCollect(Entity pickup)
    {
        base.PostCollect(pickup);
        pickup.Velocity = Vector3.Zero;
        pickup.Level.AddStarshardCount(1);
        pickup.SetGravity(0);
        pickup.PlaySoundIfNotNull(pickup.GetCollectSound());
    }
}
