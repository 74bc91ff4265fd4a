/*
 * Turns each target into a blueprint pickup for TNT that pops upwards, while the base class
 * chooses and removes the targets.
 */
namespace Lumo.Vanilla.GameContent.VelmoraEvents;

[VelmoraEventDefinition(VanillaVelmoraEventNames.aceOfClubs)]
public class AceOfClubsEvent(string nsp, string path)
    : AceAbstractEvent(nsp, path, VelmoraEventDisplayNames.aceOfClubs, VelmoraEventDescriptions.aceOfClubs, 1)
{
    protected override void Transform(Entity target, Entity source)
    {
        var param = source.GetSpawnParams();
        // Stored in the parameters before spawning, so the pickup has its content from the start.
        param.SetProperty(VanillaPickupProps.CONTENT_ID, LogicBlueprintID.FromEntity(VanillaContraptionID.tnt));
        source.Spawn(VanillaPickupID.blueprintPickup, target.Position, param)?.Velocity = popVelocity;
    }
}
