namespace Lumo.Vanilla.GameContent.VelmoraEvents;

[VelmoraEventDefinition("ace_of_diamonds")]
public class AceOfDiamondsEvent(string nsp, string path)
    : AceAbstractEvent(nsp, path, VelmoraEventNames.aceOfDiamonds, VelmoraEventDescriptions.aceOfDiamonds, 1)
{
    protected override void Transform(Entity target, Entity source) =>
        source.Spawn(VanillaPickupID.emerald, target.Position)?.Velocity = popVelocity;
}
