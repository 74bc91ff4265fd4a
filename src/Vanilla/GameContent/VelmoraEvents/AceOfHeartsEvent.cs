/*
 * Supplies the redstone result for the shared ace event, dropping the pickup at the target's
 * position.
 */
namespace Lumo.Vanilla.GameContent.VelmoraEvents;

[VelmoraEventDefinition(VanillaVelmoraEventNames.aceOfHearts)]
public class AceOfHeartsEvent(string nsp, string path)
    : AceAbstractEvent(nsp, path, VelmoraEventDisplayNames.aceOfHearts, VelmoraEventDescriptions.aceOfHearts, 1)
{
    /// <summary>
    /// A null spawn skips the velocity assignment.
    /// </summary>
    protected override void Transform(Entity target, Entity source) =>
        source.Spawn(VanillaPickupID.redstone, target.Position)?.Velocity = popVelocity;
}
