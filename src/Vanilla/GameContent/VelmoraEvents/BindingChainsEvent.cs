/*
 * Locks blueprints through the helpers in Palace, then plays the lock sound.
 */
namespace Lumo.Vanilla.GameContent.VelmoraEvents;

[VelmoraEventDefinition(VanillaVelmoraEventNames.bindingChains)]
public class BindingChainsEvent(string nsp, string path)
    : VelmoraEventDefinition(nsp, path, VelmoraEventDisplayNames.bindingChains, VelmoraEventDescriptions.bindingChains, 1)
{
    private const int COUNT = 3;

    public override void Run(Entity contraption, RandomGenerator rng)
    {
        var level = contraption.Level;
        // Palace first lists the lockable blueprints; COUNT and the event's rng then govern the
        // random pick.
        Palace.LockRandomBlueprints(level, Palace.GetBlueprintsToLock(level), COUNT, rng);
        contraption.PlaySound(VanillaSoundID.locked);
    }
}
