/*
 * Fills the lawn with velmora contraptions through FillLawn, which passes over cells that cannot
 * take one.
 */
namespace Lumo.Vanilla.GameContent.VelmoraEvents;

[VelmoraEventDefinition(VanillaVelmoraEventNames.chinaTown)]
public class ChinaTownEvent(string nsp, string path)
    : VelmoraEventDefinition(nsp, path, VelmoraEventDisplayNames.chinaTown, VelmoraEventDescriptions.chinaTown, 1)
{
    public override void Run(Entity contraption, RandomGenerator rng) => contraption.FillLawn(VanillaContraptionID.velmora);
}
