/*
 * Builds boards that mix fixed pieces with random ones. Each Fill places the fixed pieces first,
 * then those bound to a lane or column, and last those that may go anywhere, so that the narrow
 * choices still find room. The totals match a map of five lanes: 20 cells for four columns and 25
 * for five. Lane and column numbers start at 0, and Insert takes the column before the lane.
 */
using static Lumo.Vanilla.Identifiers.VanillaContraptionID;

namespace Lumo.Vanilla.GameContent.Puzzles;

// The puzzles about the early enemies.

[AutoIZombieLayoutDefinition(VanillaIZombieLayoutNames.puzzleIZombie)]
public class PuzzleIZombieLayout : IZombieLayoutDefinition
{
    public PuzzleIZombieLayout(string nsp, string name) : base(nsp, name, 4) =>
        Blueprints = [VanillaEnemyID.zombie, VanillaEnemyID.leatherCappedZombie, VanillaEnemyID.ironHelmettedZombie, VanillaEnemyID.flagZombie];

    /// <summary>
    /// 2 + 7 + 3 + 8 makes 20, a full board.
    /// </summary>
    public override void Fill(IIZombieMap map, RandomGenerator rng) =>
        RandomFill(map, rng, (2, silvenser), (7, dispenser), (3, mineTNT), (8, furnace));
}

[AutoIZombieLayoutDefinition(VanillaIZombieLayoutNames.puzzleISkeleton)]
public class PuzzleISkeletonLayout : IZombieLayoutDefinition
{
    public PuzzleISkeletonLayout(string nsp, string name) : base(nsp, name, 4) =>
        Blueprints = [VanillaEnemyID.skeleton, VanillaEnemyID.ghost, VanillaEnemyID.necromancer, VanillaEnemyID.dullahan];

    public override void Fill(IIZombieMap map, RandomGenerator rng)
    {
        // Lane 2 is filled by itself: the glowstone in column 3, then a tesla coil and 2 furnaces
        // in random order over the other three columns. The 16 pieces of the last call match the
        // other four lanes.
        Insert(map, 3, 2, glowstone);
        RandomFillAtLane(map, 2, teslaCoil, 1, rng);
        RandomFillAtLane(map, 2, furnace, 2, rng);
        RandomFill(map, rng, (2, soulFurnace), (4, mineTNT), (4, dispenser), (6, furnace));
    }
}

[AutoIZombieLayoutDefinition(VanillaIZombieLayoutNames.puzzleCanYouPassIt)]
public class PuzzleCanYouPassItLayout : IZombieLayoutDefinition
{
    public PuzzleCanYouPassItLayout(string nsp, string name) : base(nsp, name, 4) =>
        Blueprints = [VanillaEnemyID.zombie, VanillaEnemyID.ironHelmettedZombie, VanillaEnemyID.wickedHermitZombie];

    public override void Fill(IIZombieMap map, RandomGenerator rng)
    {
        // Column 0 gets one of each of these five, in random lanes, so each kind is sure to appear
        // there. The 15 pieces after the loop match the other three columns.
        foreach (var contraption in new[] { splitenser, magichest, punchton, totenser, furnace })
            RandomFillAtColumn(map, 0, contraption, 1, rng);
        RandomFill(map, rng, (2, splitenser), (2, magichest), (2, punchton), (3, totenser), (6, furnace));
    }
}

[AutoIZombieLayoutDefinition(VanillaIZombieLayoutNames.puzzleAbsoluteDefense)]
public class PuzzleAbsoluteDefenseLayout : IZombieLayoutDefinition
{
    public PuzzleAbsoluteDefenseLayout(string nsp, string name) : base(nsp, name, 4) =>
        Blueprints = [VanillaEnemyID.zombie, VanillaEnemyID.mummy, VanillaEnemyID.ironHelmettedZombie, VanillaEnemyID.caveSpider];

    public override void Fill(IIZombieMap map, RandomGenerator rng)
    {
        // The obsidian wall in column 3 and the row of drivensers in lane 2 cross the board
        // without overlapping, because the second loop stops before column 3.
        for (var lane = 0; lane < map.Lanes; lane++)
            Insert(map, 3, lane, obsidian);
        for (var column = 0; column < 3; column++)
            Insert(map, column, 2, drivenser);
        // Shares its cell with the obsidian placed there above, so it does not count towards the
        // 20 cells.
        Insert(map, 3, 2, gravityPad);
        RandomFillAtColumn(map, 0, totenser, 1, rng);
        // 5 obsidian, 3 drivensers and 1 totenser are already in place, so these 11 complete the
        // 20 cells.
        RandomFill(map, rng, (6, furnace), (3, dispenser), (2, silvenser));
    }
}

[AutoIZombieLayoutDefinition(VanillaIZombieLayoutNames.puzzleDeadBalloon)]
public class PuzzleDeadBalloonLayout : IZombieLayoutDefinition
{
    private const int MIDDLE_LANE = 2;

    public PuzzleDeadBalloonLayout(string nsp, string name) : base(nsp, name, 4) =>
        Blueprints = [VanillaEnemyID.zombie, VanillaEnemyID.leatherCappedZombie, VanillaEnemyID.ghast];

    public override void Fill(IIZombieMap map, RandomGenerator rng)
    {
        // The middle lane is complete after these four, which is why the lanes drawn below must
        // avoid it.
        Insert(map, 0, MIDDLE_LANE, totenser);
        Insert(map, 1, MIDDLE_LANE, furnace);
        Insert(map, 2, MIDDLE_LANE, furnace);
        Insert(map, 3, MIDDLE_LANE, teslaCoil);

        int lane1, lane2;
        // Draws again until the two lanes differ and neither is the middle one. Lanes 2 and 4 are
        // rejected, as are 3 and 3; lanes 1 and 3 are kept. The range is that of a five-lane map.
        do
        {
            lane1 = rng.Next(0, 5);
            lane2 = rng.Next(0, 5);
        }
        while (lane1 == MIDDLE_LANE || lane2 == MIDDLE_LANE || lane1 == lane2);
        // Column 0 or 1, so that the pistenser one column further on stands in column 2 at most
        // and column 3 stays free for the step below.
        var column1 = rng.Next(0, 2);
        var column2 = rng.Next(0, 2);
        Insert(map, column1, lane1, soulFurnace);
        Insert(map, column2, lane2, soulFurnace);
        Insert(map, column1 + 1, lane1, pistenser);
        Insert(map, column2 + 1, lane2, pistenser);

        // The tesla coil already holds lane 2 of this column, so the 2 pistensers go to two of the
        // other four lanes.
        RandomFillAtColumn(map, 3, pistenser, 2, rng);
        // These 10 complete the board: 4 in the middle lane, 4 in the two drawn lanes and 2 in
        // column 3 came before.
        RandomFill(map, rng, (2, magichest), (2, soulFurnace), (6, furnace));
    }
}

[AutoIZombieLayoutDefinition(VanillaIZombieLayoutNames.puzzleUnbreakable)]
public class PuzzleUnbreakableLayout : IZombieLayoutDefinition
{
    /// <summary>
    /// Despite their names these are not lane numbers but kinds of gun, which Fill shuffles and
    /// hands out to the even lanes.
    /// </summary>
    public const int LANE_TOTENSERS = 0;
    public const int LANE_SILVENSERS = 1;
    public const int LANE_DRIVENSERS = 2;

    private const int EVEN_FURNACES = 2;
    private const int ODD_SHIELDS = 3;
    private const int GUNS = 3;

    public PuzzleUnbreakableLayout(string nsp, string name) : base(nsp, name, 5) =>
        Blueprints = [VanillaEnemyID.zombie, VanillaEnemyID.gargoyle, VanillaEnemyID.dullahan, VanillaEnemyID.hellChariot];

    public override void Fill(IIZombieMap map, RandomGenerator rng)
    {
        // With five lanes, the even lanes 0, 2 and 4 take entries 0, 1 and 2, so each kind of gun
        // gets one lane and only the order varies.
        var guns = new[] { LANE_TOTENSERS, LANE_SILVENSERS, LANE_DRIVENSERS }.Randomize(rng);
        for (var lane = 0; lane < map.Lanes; lane++)
        {
            var isEven = lane % 2 == 0;
            // The comparison with the limit is evaluated before the equality. In an even lane,
            // columns 0 and 1 are furnaces and 2 to 4 are shields. In an odd lane it is turned
            // round: columns 0 to 2 are shields and 3 and 4 are furnaces.
            for (var column = 0; column < Columns; column++)
                Insert(map, column, lane, isEven == column < (isEven ? EVEN_FURNACES : ODD_SHIELDS) ? furnace : stoneShield);
            if (isEven)
            {
                // Lanes past the shuffled list, from lane 6 on, fall back to totensers instead of
                // reading beyond its end.
                var gun = lane / 2 < guns.Count ? guns[lane / 2] : LANE_TOTENSERS;
                // Three guns for the three shielded cells of the lane, since a shield can share
                // its cell with another contraption.
                RandomFillAtLane(map, lane, gun switch { LANE_DRIVENSERS => drivenser, LANE_SILVENSERS => silvenser, _ => totenser }, GUNS, rng);
            }
            else
            {
                // The odd lanes also have three shields, matched here by one piece of each kind.
                RandomFillAtLane(map, lane, punchton, 1, rng);
                RandomFillAtLane(map, lane, spikeBlock, 1, rng);
                RandomFillAtLane(map, lane, mineTNT, 1, rng);
            }
        }
    }
}

[AutoIZombieLayoutDefinition(VanillaIZombieLayoutNames.puzzleMineclear)]
public class PuzzleMineclearLayout : IZombieLayoutDefinition
{
    public PuzzleMineclearLayout(string nsp, string name) : base(nsp, name, 5) =>
        Blueprints = [VanillaEnemyID.imp, VanillaEnemyID.ghost, VanillaEnemyID.emperorZombie, VanillaEnemyID.necromancer];

    /// <summary>
    /// 9 + 3 + 5 + 8 makes 25, a full board of five columns.
    /// </summary>
    public override void Fill(IIZombieMap map, RandomGenerator rng) =>
        RandomFill(map, rng, (9, mineTNT), (3, spikeBlock), (5, punchton), (8, furnace));
}
