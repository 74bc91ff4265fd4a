/*
 * Walls in hostile enemies with obsidian, using SpawnInGrid to skip cells that are missing or
 * cannot hold it.
 */
namespace Lumo.Vanilla.GameContent.VelmoraEvents;

[VelmoraEventDefinition(VanillaVelmoraEventNames.obsidianPrison)]
public class ObsidianPrisonEvent(string nsp, string path)
    : VelmoraEventDefinition(nsp, path, VelmoraEventDisplayNames.obsidianPrison, VelmoraEventDescriptions.obsidianPrison, 1)
{
    /// <summary>
    /// Column and lane offsets forming a plus: an enemy at column 3, lane 2 gets (3,2), (3,1),
    /// (4,2), (3,3) and (2,2).
    /// </summary>
    private static readonly Vector2Int[] walls = [new(0, 0), new(0, -1), new(1, 0), new(0, 1), new(-1, 0)];

    public override void Run(Entity contraption, RandomGenerator rng)
    {
        foreach (var enemy in contraption.GetHostileEnemies())
        {
            foreach (var wall in walls)
                contraption.SpawnInGrid(VanillaContraptionID.obsidian, enemy.GetColumn() + wall.X, enemy.GetLane() + wall.Y);
        }
    }
}
