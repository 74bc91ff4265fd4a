/*
 * Builds a 5-column puzzle of alternating lanes. Fill covers a lane with furnaces and stone
 * shields, then adds three random pieces: guns of one kind in even lanes, three different traps in
 * odd ones. The gun kinds are shuffled once, before the loop.
 */
using static Lumo.Vanilla.Identifiers.VanillaContraptionID;

namespace Lumo.Vanilla.GameContent.Puzzles;

[AutoIZombieLayoutDefinition(VanillaIZombieLayoutNames.puzzleUnbreakable)]
public class PuzzleUnbreakableLayout : IZombieLayoutDefinition
{
    /// <summary>
    /// These three values stand for gun kinds, not lane numbers; the shuffle decides which lane
    /// gets which.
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
        var guns = new[] { LANE_TOTENSERS, LANE_SILVENSERS, LANE_DRIVENSERS }.Randomize(rng);
        for (var lane = 0; lane < map.Lanes; lane++)
        {
            var isEven = lane % 2 == 0;
            // The comparison with the column is made before the equality. Even lanes get furnaces
            // in columns 0 and 1 and shields from 2 on; odd lanes get shields in columns 0 to 2
            // and furnaces after.
            for (var column = 0; column < Columns; column++)
                Insert(map, column, lane, isEven == column < (isEven ? EVEN_FURNACES : ODD_SHIELDS) ? furnace : stoneShield);
            if (isEven)
            {
                // Lanes 0, 2 and 4 take entries 0, 1 and 2. An even lane from 6 on would fall back
                // to totensers.
                var gun = lane / 2 < guns.Count ? guns[lane / 2] : LANE_TOTENSERS;
                RandomFillAtLane(map, lane, gun switch { LANE_DRIVENSERS => drivenser, LANE_SILVENSERS => silvenser, _ => totenser }, GUNS, rng);
            }
            else
            {
                RandomFillAtLane(map, lane, punchton, 1, rng);
                RandomFillAtLane(map, lane, spikeBlock, 1, rng);
                RandomFillAtLane(map, lane, mineTNT, 1, rng);
            }
        }
    }
}
