/*
 * Builds a 5-column puzzle with three hellfires in random lanes of column 4. They are placed
 * before the general fill, which has no say over columns.
 */
using static Lumo.Vanilla.Identifiers.VanillaContraptionID;

namespace Lumo.Vanilla.GameContent.Puzzles;

[AutoIZombieLayoutDefinition(VanillaIZombieLayoutNames.puzzleFireInTheHole)]
public class PuzzleFireInTheHoleLayout : IZombieLayoutDefinition
{
    public PuzzleFireInTheHoleLayout(string nsp, string name) : base(nsp, name, 5) => Blueprints =
    [
        VanillaEnemyID.imp, VanillaEnemyID.leatherCappedZombie, VanillaEnemyID.reflectiveBarrierZombie, VanillaEnemyID.wickedHermitZombie,
    ];

    public override void Fill(IIZombieMap map, RandomGenerator rng)
    {
        RandomFillAtColumn(map, 4, hellfire, 3, rng);
        // These 22 and the 3 hellfires make 25, or 5 columns by 5 lanes.
        RandomFill(map, rng, (3, magichest), (2, splitenser), (4, drivenser), (4, dispenser), (9, furnace));
    }
}
