/*
 * Halts the chest, quiets the level and starts the state timer that LockedChestPickup waits for in
 * its growing step.
 */
namespace Lumo.Vanilla.GameContent.Pickups;

[AutoEntityBehaviourDefinition("pickup_collect_locked_chest")]
public class CollectBehaviour_LockedChest(string nsp, string name) : CollectBehaviour(nsp, name)
{
    /// <summary>
    /// Longer than the three seconds the chest takes to grow, so it stays at full size for about
    /// two more.
    /// </summary>
    private const float START_SECONDS = 5;

    public override bool CanCollect(Entity pickup) => true;

    public override void PostCollect(Entity pickup)
    {
        base.PostCollect(pickup);
        var level = pickup.Level;
        pickup.Velocity = Vector3.Zero;
        level.ResetHeldItem();
        level.StopMusic();
        level.PlaySoundIfNotNull(pickup.GetCollectSound());
        level.PlaySound(VanillaSoundID.finalItem);
        pickup.Spawn(VanillaEffectID.starParticles, pickup.Position);
        LockedChestPickup.GetOrInitStateTimer(pickup).ResetSeconds(START_SECONDS);
    }
}
