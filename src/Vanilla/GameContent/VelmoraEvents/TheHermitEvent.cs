namespace Lumo.Vanilla.GameContent.VelmoraEvents;

[VelmoraEventDefinition("the_hermit")]
public class TheHermitEvent(string nsp, string path)
    : VelmoraEventDefinition(nsp, path, VelmoraEventNames.theHermit, VelmoraEventDescriptions.theHermit, 1)
{
    public override void Run(Entity contraption, RandomGenerator rng)
    {
        contraption.FillLawn(VanillaContraptionID.mineTNT);
        contraption.PlaySound(VanillaSoundID.dirtRise);
    }
}
