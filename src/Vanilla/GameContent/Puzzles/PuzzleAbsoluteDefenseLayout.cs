/*
 * Builds a 4-column puzzle behind a wall of obsidian in column 3. Fill places the wall and the
 * middle lane first, then scatters the rest.
 */
using static Lumo.Vanilla.Identifiers.VanillaContraptionID;

namespace Lumo.Vanilla.GameContent.Puzzles;

[AutoIZombieLayoutDefinition(VanillaIZombieLayoutNames.puzzleAbsoluteDefense)]
public class PuzzleAbsoluteDefenseLayout : IZombieLayoutDefinition
{
    public PuzzleAbsoluteDefenseLayout(string nsp, string name) : base(nsp, name, 4) =>
        Blueprints = [VanillaEnemyID.zombie, VanillaEnemyID.mummy, VanillaEnemyID.ironHelmettedZombie, VanillaEnemyID.caveSpider];

    public override void Fill(IIZombieMap map, RandomGenerator rng)
    {
        for (var lane = 0; lane < map.Lanes; lane++)
            Insert(map, 3, lane, obsidian);
        for (var column = 0; column < 3; column++)
            Insert(map, column, 2, drivenser);
        // The loop above already put obsidian in this cell, so the pad is a second piece there.
        Insert(map, 3, 2, gravityPad);
        RandomFillAtColumn(map, 0, totenser, 1, rng);
        // With five lanes, 5 obsidian, 3 drivensers, 1 totenser and these 11 make 20.
        RandomFill(map, rng, (6, furnace), (3, dispenser), (2, silvenser));
    }
}
