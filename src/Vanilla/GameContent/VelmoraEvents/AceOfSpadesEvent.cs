/*
 * Supplies the starshard result for the shared ace event; unlike the diamond and heart versions,
 * it leaves the pickup's velocity untouched.
 */
namespace Lumo.Vanilla.GameContent.VelmoraEvents;

[VelmoraEventDefinition(VanillaVelmoraEventNames.aceOfSpades)]
public class AceOfSpadesEvent(string nsp, string path)
    : AceAbstractEvent(nsp, path, VelmoraEventDisplayNames.aceOfSpades, VelmoraEventDescriptions.aceOfSpades, 1)
{
    protected override void Transform(Entity target, Entity source) => source.Spawn(VanillaPickupID.starshard, target.Position);
}
