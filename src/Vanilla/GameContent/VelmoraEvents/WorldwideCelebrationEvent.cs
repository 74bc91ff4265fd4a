/*
 * Adds the celebration buff to vulnerable entities across the level, then plays one sound.
 */
namespace Lumo.Vanilla.GameContent.VelmoraEvents;

[VelmoraEventDefinition(VanillaVelmoraEventNames.worldwideCelebration)]
public class WorldwideCelebrationEvent(string nsp, string path)
    : VelmoraEventDefinition(nsp, path, VelmoraEventDisplayNames.worldwideCelebration, VelmoraEventDescriptions.worldwideCelebration, 1)
{
    public override void Run(Entity contraption, RandomGenerator rng)
    {
        // Neither type nor side is tested, so enemies gain from it as much as the player's
        // contraptions.
        foreach (var entity in contraption.Level.FindEntities(static entity => entity.IsVulnerableEntity()))
            entity.AddBuff<WorldwideCelebrationBuff>();
        contraption.PlaySound(VanillaSoundID.fastForward);
    }
}
