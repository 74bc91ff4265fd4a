/*
 * Builds a 4-column puzzle from five contraptions. Fill asks for one of each in column 0, in
 * random lanes, then scatters more of the same five.
 */
using static Lumo.Vanilla.Identifiers.VanillaContraptionID;

namespace Lumo.Vanilla.GameContent.Puzzles;

[AutoIZombieLayoutDefinition(VanillaIZombieLayoutNames.puzzleCanYouPassIt)]
public class PuzzleCanYouPassItLayout : IZombieLayoutDefinition
{
    public PuzzleCanYouPassItLayout(string nsp, string name) : base(nsp, name, 4) =>
        Blueprints = [VanillaEnemyID.zombie, VanillaEnemyID.ironHelmettedZombie, VanillaEnemyID.wickedHermitZombie];

    public override void Fill(IIZombieMap map, RandomGenerator rng)
    {
        foreach (var contraption in new[] { splitenser, magichest, punchton, totenser, furnace })
            RandomFillAtColumn(map, 0, contraption, 1, rng);
        // The 5 pieces of column 0 and these 15 make 20, or 4 columns by 5 lanes.
        RandomFill(map, rng, (2, splitenser), (2, magichest), (2, punchton), (3, totenser), (6, furnace));
    }
}
