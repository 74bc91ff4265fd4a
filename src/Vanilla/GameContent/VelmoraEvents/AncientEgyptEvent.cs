/*
 * Adds a buff to the whole level and, while the fight is still on, one mummy per lane.
 */
namespace Lumo.Vanilla.GameContent.VelmoraEvents;

[VelmoraEventDefinition(VanillaVelmoraEventNames.ancientEgypt)]
public class AncientEgyptEvent(string nsp, string path)
    : VelmoraEventDefinition(nsp, path, VelmoraEventDisplayNames.ancientEgypt, VelmoraEventDescriptions.ancientEgypt, 1)
{
    public override void Run(Entity contraption, RandomGenerator rng)
    {
        var level = contraption.Level;
        level.AddBuff<AncientEgyptBuff>();
        // With no enemies left or the level already cleared, no mummies come, yet buff and sound
        // still happen.
        if (!level.IsAllEnemiesCleared() && !level.IsCleared)
        {
            for (var lane = 0; lane < level.GetMaxLaneCount(); lane++)
                level.SpawnEnemy(VanillaSpawnID.mummy, lane);
        }

        contraption.PlaySound(VanillaSoundID.lowQualityEgypt);
    }
}
