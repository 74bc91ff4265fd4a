/*
 * Builds a 5-column puzzle wholly by chance: one random fill of 9 + 3 + 5 + 8 = 25 pieces, as many
 * as 5 columns by 5 lanes have cells.
 */
using static Lumo.Vanilla.Identifiers.VanillaContraptionID;

namespace Lumo.Vanilla.GameContent.Puzzles;

[AutoIZombieLayoutDefinition(VanillaIZombieLayoutNames.puzzleMineclear)]
public class PuzzleMineclearLayout : IZombieLayoutDefinition
{
    public PuzzleMineclearLayout(string nsp, string name) : base(nsp, name, 5) =>
        Blueprints = [VanillaEnemyID.imp, VanillaEnemyID.ghost, VanillaEnemyID.emperorZombie, VanillaEnemyID.necromancer];

    public override void Fill(IIZombieMap map, RandomGenerator rng) =>
        RandomFill(map, rng, (9, mineTNT), (3, spikeBlock), (5, punchton), (8, furnace));
}
