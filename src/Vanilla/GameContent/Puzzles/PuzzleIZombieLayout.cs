/*
 * Builds a 4-column puzzle wholly by chance: one random fill of 2 + 7 + 3 + 8 = 20 pieces, as many
 * as 4 columns by 5 lanes have cells.
 */
using static Lumo.Vanilla.Identifiers.VanillaContraptionID;

namespace Lumo.Vanilla.GameContent.Puzzles;

[AutoIZombieLayoutDefinition(VanillaIZombieLayoutNames.puzzleIZombie)]
public class PuzzleIZombieLayout : IZombieLayoutDefinition
{
    public PuzzleIZombieLayout(string nsp, string name) : base(nsp, name, 4) =>
        Blueprints = [VanillaEnemyID.zombie, VanillaEnemyID.leatherCappedZombie, VanillaEnemyID.ironHelmettedZombie, VanillaEnemyID.flagZombie];

    public override void Fill(IIZombieMap map, RandomGenerator rng) =>
        RandomFill(map, rng, (2, silvenser), (7, dispenser), (3, mineTNT), (8, furnace));
}
