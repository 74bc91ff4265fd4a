namespace Lumo.Vanilla.GameContent.VelmoraEvents;

[VelmoraEventDefinition("ace_of_spades")]
public class AceOfSpadesEvent(string nsp, string path)
    : AceAbstractEvent(nsp, path, VelmoraEventNames.aceOfSpades, VelmoraEventDescriptions.aceOfSpades, 1)
{
    protected override void Transform(Entity target, Entity source) => source.Spawn(VanillaPickupID.starshard, target.Position);
}
