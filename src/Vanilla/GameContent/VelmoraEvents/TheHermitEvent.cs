/*
 * Fills the lawn with mineTNT through FillLawn, which leaves out cells that cannot take one, then
 * plays the sound once.
 */
namespace Lumo.Vanilla.GameContent.VelmoraEvents;

[VelmoraEventDefinition(VanillaVelmoraEventNames.theHermit)]
public class TheHermitEvent(string nsp, string path)
    : VelmoraEventDefinition(nsp, path, VelmoraEventDisplayNames.theHermit, VelmoraEventDescriptions.theHermit, 1)
{
    public override void Run(Entity contraption, RandomGenerator rng)
    {
        contraption.FillLawn(VanillaContraptionID.mineTNT);
        contraption.PlaySound(VanillaSoundID.dirtRise);
    }
}
