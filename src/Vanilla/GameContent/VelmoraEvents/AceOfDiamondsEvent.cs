/*
 * Supplies the emerald result for the shared ace event, dropping the pickup at the target's
 * position.
 */
namespace Lumo.Vanilla.GameContent.VelmoraEvents;

[VelmoraEventDefinition(VanillaVelmoraEventNames.aceOfDiamonds)]
public class AceOfDiamondsEvent(string nsp, string path)
    : AceAbstractEvent(nsp, path, VelmoraEventDisplayNames.aceOfDiamonds, VelmoraEventDescriptions.aceOfDiamonds, 1)
{
    /// <summary>
    /// A null spawn skips the velocity assignment.
    /// </summary>
    protected override void Transform(Entity target, Entity source) =>
        source.Spawn(VanillaPickupID.emerald, target.Position)?.Velocity = popVelocity;
}
