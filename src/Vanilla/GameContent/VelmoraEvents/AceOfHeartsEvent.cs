namespace Lumo.Vanilla.GameContent.VelmoraEvents;

[VelmoraEventDefinition("ace_of_hearts")]
public class AceOfHeartsEvent(string nsp, string path)
    : AceAbstractEvent(nsp, path, VelmoraEventNames.aceOfHearts, VelmoraEventDescriptions.aceOfHearts, 1)
{
    protected override void Transform(Entity target, Entity source) =>
        source.Spawn(VanillaPickupID.redstone, target.Position)?.Velocity = popVelocity;
}
