/*
 * Builds a 5-column puzzle with a fixed middle lane and four lane recipes. Fill shuffles the outer
 * lanes and deals one recipe to each, so the recipes stay whole while their lanes change.
 */
using static Lumo.Vanilla.Identifiers.VanillaContraptionID;

namespace Lumo.Vanilla.GameContent.Puzzles;

[AutoIZombieLayoutDefinition(VanillaIZombieLayoutNames.puzzleCatzomware)]
public class PuzzleCatzomwareLayout : IZombieLayoutDefinition
{
    /// <summary>
    /// Indexed in step with the shuffled lanes. The first recipe holds 4 pieces and the others 5,
    /// because the lane that gets the first one also receives the stone eye.
    /// </summary>
    private static readonly (int Count, NamespaceID ID)[][] patterns =
    [
        [(2, furnace), (2, smallDispenser)],
        [(1, furnace), (1, transfenser), (1, amethystPylon), (1, smallDispenser), (1, magichest)],
        [(2, furnace), (1, transfenser), (1, drivenser), (1, smallDispenser)],
        [(1, furnace), (2, transfenser), (1, amethystPylon), (1, smallDispenser)],
    ];

    public PuzzleCatzomwareLayout(string nsp, string name) : base(nsp, name, 5) =>
        Blueprints = [VanillaEnemyID.imp, VanillaEnemyID.leatherCappedZombie, VanillaEnemyID.hacker, VanillaEnemyID.zombieCat];

    public override void Fill(IIZombieMap map, RandomGenerator rng)
    {
        Insert(map, 0, 2, furnace);
        Insert(map, 1, 2, furnace);
        Insert(map, 2, 2, magichest);
        Insert(map, 3, 2, magichest);
        Insert(map, 4, 2, teslaCoil);

        int[] lanes = [0, 1, 3, 4];
        lanes.Shuffle(rng);
        // Must use lanes[0], the lane paired with the 4-piece recipe, and goes in before that
        // lane's random pieces.
        Insert(map, 4, lanes[0], stoneEye);
        for (var i = 0; i < lanes.Length; i++)
        {
            foreach (var (count, id) in patterns[i])
                RandomFillAtLane(map, lanes[i], id, count, rng);
        }
    }
}
