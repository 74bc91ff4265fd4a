/*
 * Spawns one cart per lane, of the kind the level itself uses, and triggers it at once.
 */
namespace Lumo.Vanilla.GameContent.VelmoraEvents;

[VelmoraEventDefinition(VanillaVelmoraEventNames.raceCars)]
public class RaceCarsEvent(string nsp, string path)
    : VelmoraEventDefinition(nsp, path, VelmoraEventDisplayNames.raceCars, VelmoraEventDescriptions.raceCars, 1)
{
    private const float START_X = 150;

    public override void Run(Entity contraption, RandomGenerator rng)
    {
        var level = contraption.Level;
        // A level without a cart kind gets nothing.
        if (level.GetCartReference() is not { } cartID)
            return;
        // Carts start at the same X; a null spawn is not triggered.
        for (var lane = 0; lane < level.GetMaxLaneCount(); lane++)
            contraption.Spawn(cartID, new Vector3(START_X, 0, level.GetEntityLaneZ(lane)))?.TriggerCart();
    }
}
