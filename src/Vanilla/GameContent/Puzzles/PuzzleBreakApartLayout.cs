/*
 * Builds a 5-column puzzle that is mostly fixed by hand. Fill completes lanes 0, 3 and 4, pins
 * three cells of lanes 1 and 2, and leaves the remainder to one random fill.
 */
using static Lumo.Vanilla.Identifiers.VanillaContraptionID;

namespace Lumo.Vanilla.GameContent.Puzzles;

[AutoIZombieLayoutDefinition(VanillaIZombieLayoutNames.puzzleBreakApart)]
public class PuzzleBreakApartLayout : IZombieLayoutDefinition
{
    public PuzzleBreakApartLayout(string nsp, string name) : base(nsp, name, 5) =>
        Blueprints = [VanillaEnemyID.imp, VanillaEnemyID.leatherCappedZombie, VanillaEnemyID.skeletonStatue, VanillaEnemyID.shadowCell];

    public override void Fill(IIZombieMap map, RandomGenerator rng)
    {
        Insert(map, 0, 0, smallDispenser);
        Insert(map, 1, 0, punchton);
        Insert(map, 4, 0, stoneDropper);
        // The upper bound is exclusive, so the furnace lands in column 2 or 3. Four of the lane's
        // five cells are then named, and the spike block is the fifth piece.
        Insert(map, rng.Next(2, 4), 0, furnace);
        RandomFillAtLane(map, 0, spikeBlock, 1, rng);

        Insert(map, 0, 3, drivenser);
        Insert(map, 1, 3, drivenser);
        Insert(map, 2, 3, splitenser);
        // Shares cell (2, 3) with the splitenser placed just before.
        Insert(map, 2, 3, gravityPad);
        Insert(map, 3, 3, furnace);
        Insert(map, 4, 3, furnace);

        Insert(map, 0, 4, furnace);
        Insert(map, 1, 4, furnace);
        Insert(map, 2, 4, transfenser);
        Insert(map, 3, 4, cursedCandle);
        Insert(map, 4, 4, smallDispenser);

        Insert(map, 0, 1, furnace);
        Insert(map, 0, 2, furnace);
        Insert(map, 1, 2, furnace);
        Insert(map, 0, 2, gravityPad);

        // Lanes 1 and 2 have 3 of their 10 cells named above, and these counts add up to the other
        // 7.
        RandomFill(map, rng, (2, transfenser), (1, gravelpult), (2, splitenser), (2, smallDispenser));
    }
}
