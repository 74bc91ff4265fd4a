/*
 * Goes through the pickups and then the enemies of the level, lets the derived event spawn a
 * reward for each, and removes what was there.
 */
namespace Lumo.Vanilla.GameContent.VelmoraEvents;

/// <summary>Turns every enemy and everything that lies about into one kind of reward.</summary>
public abstract class AceAbstractEvent(string nsp, string path, string name, string description, float weight)
    : VelmoraEventDefinition(nsp, path, name, description, weight)
{
    protected static readonly Vector3 popVelocity = new(0, 2, 0);

    public sealed override void Run(Entity contraption, RandomGenerator rng)
    {
        // Pickups go first: rewards made from enemies are spawned later, so this pass can't
        // replace them again.
        foreach (var pickup in contraption.Level.GetEntities(EntityTypes.PICKUP))
        {
            if (!pickup.IsCollected() && !pickup.IsImportantPickup())
                Replace(pickup, contraption);
        }

        // No test of faction, so enemies that fight for the player's side are turned as well.
        foreach (var enemy in contraption.Level.GetEntities(EntityTypes.ENEMY))
            Replace(enemy, contraption);
    }

    /// <summary>Spawns what the target becomes.</summary>
    protected abstract void Transform(Entity target, Entity source);

    private void Replace(Entity target, Entity source)
    {
        // Has to come before the removal, as the derived events read the target's position.
        Transform(target, source);
        target.Remove();
    }
}
