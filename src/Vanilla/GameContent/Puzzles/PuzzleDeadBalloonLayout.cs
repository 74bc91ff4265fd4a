/*
 * Builds a 4-column puzzle around a fixed middle lane. Fill then puts a soul furnace with a
 * pistenser right after it in two other lanes, and scatters the rest.
 */
using static Lumo.Vanilla.Identifiers.VanillaContraptionID;

namespace Lumo.Vanilla.GameContent.Puzzles;

[AutoIZombieLayoutDefinition(VanillaIZombieLayoutNames.puzzleDeadBalloon)]
public class PuzzleDeadBalloonLayout : IZombieLayoutDefinition
{
    private const int MIDDLE_LANE = 2;

    public PuzzleDeadBalloonLayout(string nsp, string name) : base(nsp, name, 4) =>
        Blueprints = [VanillaEnemyID.zombie, VanillaEnemyID.leatherCappedZombie, VanillaEnemyID.ghast];

    public override void Fill(IIZombieMap map, RandomGenerator rng)
    {
        Insert(map, 0, MIDDLE_LANE, totenser);
        Insert(map, 1, MIDDLE_LANE, furnace);
        Insert(map, 2, MIDDLE_LANE, furnace);
        Insert(map, 3, MIDDLE_LANE, teslaCoil);

        int lane1, lane2;
        // Draws both lanes again until they differ and neither is the middle one. Of the 25
        // possible pairs 12 pass, so a few rounds usually do.
        do
        {
            lane1 = rng.Next(0, 5);
            lane2 = rng.Next(0, 5);
        }
        while (lane1 == MIDDLE_LANE || lane2 == MIDDLE_LANE || lane1 == lane2);
        // Column 0 or 1, so the pistenser one column further is at most in column 2 and column 3
        // stays out of it.
        var column1 = rng.Next(0, 2);
        var column2 = rng.Next(0, 2);
        Insert(map, column1, lane1, soulFurnace);
        Insert(map, column2, lane2, soulFurnace);
        Insert(map, column1 + 1, lane1, pistenser);
        Insert(map, column2 + 1, lane2, pistenser);

        RandomFillAtColumn(map, 3, pistenser, 2, rng);
        // 4 middle pieces, 4 in the pairs, 2 in column 3 and these 10 make 20.
        RandomFill(map, rng, (2, magichest), (2, soulFurnace), (6, furnace));
    }
}
