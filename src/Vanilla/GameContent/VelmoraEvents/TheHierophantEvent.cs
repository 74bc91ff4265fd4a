/*
 * Spawns a mesmerizer in column 0 of each lane, then plays one sound.
 */
namespace Lumo.Vanilla.GameContent.VelmoraEvents;

[VelmoraEventDefinition(VanillaVelmoraEventNames.theHierophant)]
public class TheHierophantEvent(string nsp, string path)
    : VelmoraEventDefinition(nsp, path, VelmoraEventDisplayNames.theHierophant, VelmoraEventDescriptions.theHierophant, 1)
{
    public override void Run(Entity contraption, RandomGenerator rng)
    {
        // SpawnWithParams goes through the contraption, as the event's description promises
        // mesmerizers on the friendly side.
        for (var lane = 0; lane < contraption.Level.GetMaxLaneCount(); lane++)
            contraption.SpawnWithParams(VanillaEnemyID.mesmerizer, contraption.Level.GetEntityGridPosition(0, lane));
        contraption.PlaySound(VanillaSoundID.mindControl);
    }
}
