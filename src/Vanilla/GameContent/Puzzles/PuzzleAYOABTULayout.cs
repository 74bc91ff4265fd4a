/*
 * Sets up a puzzle board of 6 columns with its enemy blueprints. Fill goes through lanes 0 to 4,
 * putting fixed pieces into a lane before the random ones, and ends with furnaces over the whole
 * map.
 */
using static Lumo.Vanilla.Identifiers.VanillaContraptionID;

namespace Lumo.Vanilla.GameContent.Puzzles;

[AutoIZombieLayoutDefinition(VanillaIZombieLayoutNames.puzzleAllYourObservesAreBelongToUs)]
public class PuzzleAYOABTULayout : IZombieLayoutDefinition
{
    public PuzzleAYOABTULayout(string nsp, string name) : base(nsp, name, 6) => Blueprints =
    [
        VanillaEnemyID.imp, VanillaEnemyID.leatherCappedZombie, VanillaEnemyID.ghost, VanillaEnemyID.reflectiveBarrierZombie,
        VanillaEnemyID.ironHelmettedZombie, VanillaEnemyID.skeletonWarrior, VanillaEnemyID.wickedHermitZombie,
    ];

    public override void Fill(IIZombieMap map, RandomGenerator rng)
    {
        RandomFillAtLane(map, 0, mineTNT, 4, rng);
        Insert(map, 0, 1, noteBlock);
        Insert(map, 5, 1, dreamCrystal);
        RandomFillAtLane(map, 1, stoneDropper, 1, rng);
        RandomFillAtLane(map, 1, woodenDropper, 1, rng);
        RandomFillAtLane(map, 2, punchton, 1, rng);
        RandomFillAtLane(map, 2, magichest, 3, rng);
        Insert(map, 5, 3, hellfire);
        RandomFillAtLane(map, 3, dispenser, 3, rng);
        foreach (var contraption in new[] { splitenser, totenser, smallDispenser, soulFurnace, silvenser })
            RandomFillAtLane(map, 4, contraption, 1, rng);
        // Lanes 0 to 3 ask for 4 pieces each and lane 4 for 5, which is 21, so 9 furnaces bring
        // the total to 30, or 6 columns by 5 lanes.
        RandomFill(map, furnace, 9, rng);
    }
}
