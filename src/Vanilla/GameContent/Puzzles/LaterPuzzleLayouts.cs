/*
 * Builds boards that are mostly laid out by hand, with random pieces for the cells left over. The
 * order in each Fill matters: fixed cells first, then pieces bound to one lane or column, then the
 * free ones. Contraptions may share a cell, as gravity pads and stone shields do here, so the
 * pieces can outnumber the cells. The totals assume five lanes, and the number passed to the base
 * constructor is the count of columns.
 */
using static Lumo.Vanilla.Identifiers.VanillaContraptionID;

namespace Lumo.Vanilla.GameContent.Puzzles;

// The puzzles about the later enemies.

[AutoIZombieLayoutDefinition(VanillaIZombieLayoutNames.puzzleFireInTheHole)]
public class PuzzleFireInTheHoleLayout : IZombieLayoutDefinition
{
    public PuzzleFireInTheHoleLayout(string nsp, string name) : base(nsp, name, 5) => Blueprints =
    [
        VanillaEnemyID.imp, VanillaEnemyID.leatherCappedZombie, VanillaEnemyID.reflectiveBarrierZombie, VanillaEnemyID.wickedHermitZombie,
    ];

    public override void Fill(IIZombieMap map, RandomGenerator rng)
    {
        // Three of the five cells in column 4 get a hellfire; the 22 pieces below match the other
        // 22 cells.
        RandomFillAtColumn(map, 4, hellfire, 3, rng);
        RandomFill(map, rng, (3, magichest), (2, splitenser), (4, drivenser), (4, dispenser), (9, furnace));
    }
}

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
        // Six columns make 30 cells. Lanes 0 to 3 get 4 pieces each and lane 4 gets 5, which
        // leaves 9 cells for the furnaces at the end.
        RandomFillAtLane(map, 0, mineTNT, 4, rng);
        // The two fixed pieces hold the ends of lane 1 before the droppers are drawn, so these
        // land between them.
        Insert(map, 0, 1, noteBlock);
        Insert(map, 5, 1, dreamCrystal);
        RandomFillAtLane(map, 1, stoneDropper, 1, rng);
        RandomFillAtLane(map, 1, woodenDropper, 1, rng);
        RandomFillAtLane(map, 2, punchton, 1, rng);
        RandomFillAtLane(map, 2, magichest, 3, rng);
        Insert(map, 5, 3, hellfire);
        RandomFillAtLane(map, 3, dispenser, 3, rng);
        // One of each kind, so lane 4 keeps a single free cell.
        foreach (var contraption in new[] { splitenser, totenser, smallDispenser, soulFurnace, silvenser })
            RandomFillAtLane(map, 4, contraption, 1, rng);
        RandomFill(map, furnace, 9, rng);
    }
}

[AutoIZombieLayoutDefinition(VanillaIZombieLayoutNames.puzzleQuillfen)]
public class PuzzleQuillfenLayout : IZombieLayoutDefinition
{
    public PuzzleQuillfenLayout(string nsp, string name) : base(nsp, name, 5) =>
        Blueprints = [VanillaEnemyID.imp, VanillaEnemyID.leatherCappedZombie, VanillaBlueprintID.ufoRed, VanillaEnemyID.ironHelmettedZombie];

    public override void Fill(IIZombieMap map, RandomGenerator rng)
    {
        FillColumn(map, 4, splitenser);
        // The pads lie under the five contraptions that are inserted into column 0 next.
        FillColumn(map, 0, gravityPad);

        Insert(map, 0, 0, furnace);
        Insert(map, 0, 1, soulFurnace);
        Insert(map, 0, 2, repeatenser);
        Insert(map, 0, 3, furnace);
        Insert(map, 0, 4, furnace);

        Insert(map, 1, 4, noteBlock);
        Insert(map, 2, 4, gunpowderBarrel);
        Insert(map, 3, 4, furnace);

        Insert(map, 1, 3, repeatenser);
        Insert(map, 2, 3, furnace);
        Insert(map, 3, 3, triplenser);

        // Barrel and shield stand in the same cell on purpose, so this lane still has one piece in
        // each column.
        Insert(map, 1, 1, gunpowderBarrel);
        Insert(map, 1, 1, stoneShield);
        Insert(map, 2, 1, furnace);
        Insert(map, 3, 1, repeatenser);

        // Only columns 1 to 3 of lanes 0 and 2 are still open, which makes 6 cells for these 6
        // pieces.
        RandomFill(map, rng, (1, repeatenser), (3, triplenser), (2, furnace));
    }
}

[AutoIZombieLayoutDefinition(VanillaIZombieLayoutNames.puzzleImInChargeNow)]
public class PuzzleImInChargeNowLayout : IZombieLayoutDefinition
{
    public PuzzleImInChargeNowLayout(string nsp, string name) : base(nsp, name, 5) => Blueprints =
    [
        VanillaEnemyID.imp, VanillaEnemyID.zombieCloud, VanillaEnemyID.ironHelmettedZombie, VanillaEnemyID.cannoneerZombie, VanillaEnemyID.popCaptain,
    ];

    public override void Fill(IIZombieMap map, RandomGenerator rng)
    {
        // The cloud, the pistenser and the repeatenser go in before the furnaces are laid along
        // the lane, so they get their cells first. Lane 3 is built in the same order.
        Insert(map, 4, 2, elasticCloud);
        RandomFillAtLane(map, 2, pistenser, 1, rng);
        RandomFillAtLane(map, 2, repeatenser, 1, rng);
        FillLane(map, 2, furnace);
        Insert(map, 0, 3, fireworkDispenser);
        Insert(map, 4, 3, obsidian);
        FillLane(map, 3, furnace);
        // 3 furnaces and 2 beacons make up the whole of lane 4, in random order.
        RandomFillAtLane(map, 4, furnace, 3, rng);
        RandomFillAtLane(map, 4, beacon, 2, rng);
        // These 10 pieces match lanes 0 and 1, which nothing above has touched.
        RandomFill(map, rng, (3, dispenser), (1, repeatenser), (2, triplenser), (1, pistenser), (3, smallDispenser));
    }
}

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
        // The furnace lands in column 2 or 3, the two still open in this lane, and the spike block
        // gets the other.
        Insert(map, rng.Next(2, 4), 0, furnace);
        RandomFillAtLane(map, 0, spikeBlock, 1, rng);

        Insert(map, 0, 3, drivenser);
        Insert(map, 1, 3, drivenser);
        Insert(map, 2, 3, splitenser);
        // Shares the cell of the splitenser, as the pad at column 0, lane 2 shares that of a
        // furnace.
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

        // Open are columns 1 to 4 of lane 1 and 2 to 4 of lane 2: 7 cells for 7 pieces.
        RandomFill(map, rng, (2, transfenser), (1, gravelpult), (2, splitenser), (2, smallDispenser));
    }
}

[AutoIZombieLayoutDefinition(VanillaIZombieLayoutNames.puzzleCatzomware)]
public class PuzzleCatzomwareLayout : IZombieLayoutDefinition
{
    /// <summary>
    /// Each row describes one lane. The first has only 4 pieces because its lane also gets the
    /// stone eye; the others have 5, one for each column.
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

        // Lane 2 is missing because it was filled by hand above.
        int[] lanes = [0, 1, 3, 4];
        lanes.Shuffle(rng);
        // Placed before the loop, so that column 4 of this lane is taken when the first pattern is
        // spread over the other four columns.
        Insert(map, 4, lanes[0], stoneEye);
        // Lane and pattern are paired by position, so there must be at least as many patterns as
        // lanes here. If the shuffle gives 3, 0, 4, 1, lane 3 gets the stone eye and the first
        // pattern, and lane 0 the second.
        for (var i = 0; i < lanes.Length; i++)
        {
            foreach (var (count, id) in patterns[i])
                RandomFillAtLane(map, lanes[i], id, count, rng);
        }
    }
}

[AutoIZombieLayoutDefinition(VanillaIZombieLayoutNames.iZombieDebug)]
public class IZombieDebugLayout : IZombieLayoutDefinition
{
    public IZombieDebugLayout(string nsp, string name) : base(nsp, name, 4) => Blueprints = [VanillaEnemyID.imp, spikeBlock, smallDispenser];

    public override void Fill(IIZombieMap map, RandomGenerator rng)
    {
        // Fills columns 2 and 3 the same way in each lane and leaves columns 0 and 1 empty.
        for (var lane = 0; lane < map.Lanes; lane++)
        {
            Insert(map, 2, lane, spikeBlock);
            Insert(map, 3, lane, smallDispenser);
        }
    }
}
