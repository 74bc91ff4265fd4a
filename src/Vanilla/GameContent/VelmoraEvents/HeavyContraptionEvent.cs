/*
 * Swaps the contraption that triggered the event for a snipenser at the same position.
 */
namespace Lumo.Vanilla.GameContent.VelmoraEvents;

[VelmoraEventDefinition(VanillaVelmoraEventNames.heavyContraption)]
public class HeavyContraptionEvent(string nsp, string path)
    : VelmoraEventDefinition(nsp, path, VelmoraEventDisplayNames.heavyContraption, VelmoraEventDescriptions.heavyContraption, 1)
{
    public override void Run(Entity contraption, RandomGenerator rng)
    {
        // The replacement is spawned before Remove, while the old contraption still supplies the
        // position and spawn parameters.
        contraption.SpawnWithParams(VanillaContraptionID.snipenser, contraption.Position);
        contraption.Remove();
        contraption.PlaySound(VanillaSoundID.gunReload);
        contraption.PlaySound(VanillaSoundID.powerUp);
        contraption.PlaySound(VanillaSoundID.motor);
    }
}
