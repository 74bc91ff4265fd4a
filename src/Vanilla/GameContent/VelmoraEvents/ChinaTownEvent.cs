namespace Lumo.Vanilla.GameContent.VelmoraEvents;

[VelmoraEventDefinition("china_town")]
public class ChinaTownEvent(string nsp, string path)
    : VelmoraEventDefinition(nsp, path, VelmoraEventNames.chinaTown, VelmoraEventDescriptions.chinaTown, 1)
{
    public override void Run(Entity contraption, RandomGenerator rng) => contraption.FillLawn(VanillaContraptionID.velmora);
}
