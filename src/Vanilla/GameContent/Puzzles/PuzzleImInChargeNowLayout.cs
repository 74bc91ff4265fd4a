/*
 * Builds a 5-column puzzle whose lanes 2 to 4 are dealt with one at a time. In lanes 2 and 3 the
 * special pieces go in before the furnace fill of the lane; lane 4 is shared by furnaces and
 * beacons.
 */
using static Lumo.Vanilla.Identifiers.VanillaContraptionID;

namespace Lumo.Vanilla.GameContent.Puzzles;

[AutoIZombieLayoutDefinition(VanillaIZombieLayoutNames.puzzleImInChargeNow)]
public class PuzzleImInChargeNowLayout : IZombieLayoutDefinition
{
    public PuzzleImInChargeNowLayout(string nsp, string name) : base(nsp, name, 5) => Blueprints =
    [
        VanillaEnemyID.imp, VanillaEnemyID.zombieCloud, VanillaEnemyID.ironHelmettedZombie, VanillaEnemyID.cannoneerZombie, VanillaEnemyID.popCaptain,
    ];

    public override void Fill(IIZombieMap map, RandomGenerator rng)
    {
        Insert(map, 4, 2, elasticCloud);
        RandomFillAtLane(map, 2, pistenser, 1, rng);
        RandomFillAtLane(map, 2, repeatenser, 1, rng);
        FillLane(map, 2, furnace);
        Insert(map, 0, 3, fireworkDispenser);
        Insert(map, 4, 3, obsidian);
        FillLane(map, 3, furnace);
        RandomFillAtLane(map, 4, furnace, 3, rng);
        RandomFillAtLane(map, 4, beacon, 2, rng);
        // Lanes 0 and 1 have had nothing so far, and these counts add up to 10, their two times
        // five cells.
        RandomFill(map, rng, (3, dispenser), (1, repeatenser), (2, triplenser), (1, pistenser), (3, smallDispenser));
    }
}
