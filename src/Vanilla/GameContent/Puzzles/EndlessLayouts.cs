/*
 * Gives each board of this puzzle its own contraptions and leaves the common part to IZELayout,
 * whose Fill calls FillEndlessContraptions before it adds its 8 furnaces or small dispensers. A
 * board of five columns and five lanes has 25 cells, so 17 remain for each list. Gravity pads are
 * not counted in those 17, as they share a cell with another piece.
 */
using static Lumo.Vanilla.Identifiers.VanillaContraptionID;

namespace Lumo.Vanilla.GameContent.Puzzles;

// The boards of the first endless puzzle.

[AutoIZombieLayoutDefinition(VanillaIZombieLayoutNames.izeComposite)]
public class IZECompositeLayout(string nsp, string name) : IZELayout(nsp, name)
{
    /// <summary>
    /// 18 pieces with the gravity pad, 17 without it. The splitenser is the one kind that comes
    /// twice.
    /// </summary>
    protected override void FillEndlessContraptions(IIZombieMap map, RandomGenerator rng) =>
        RandomFill(map, rng,
            (1, dispenser), (1, obsidian), (1, mineTNT), (1, glowstone), (1, punchton), (1, soulFurnace), (1, silvenser), (1, magichest),
            (1, drivenser), (1, gravityPad), (1, totenser), (1, dreamCrystal), (1, woodenDropper), (1, spikeBlock), (1, stoneDropper),
            (2, splitenser), (1, hellfire));
}

[AutoIZombieLayoutDefinition(VanillaIZombieLayoutNames.izeControl)]
public class IZEControlLayout(string nsp, string name) : IZELayout(nsp, name)
{
    /// <summary>
    /// 19 pieces, of which 2 are gravity pads, so 17 cells are used.
    /// </summary>
    protected override void FillEndlessContraptions(IIZombieMap map, RandomGenerator rng) =>
        RandomFill(map, rng,
            (1, hellfire), (1, drivenser), (3, spikeBlock), (2, stoneDropper), (3, splitenser), (3, woodenDropper), (1, glowstone),
            (1, soulFurnace), (2, dreamCrystal), (2, gravityPad));
}

[AutoIZombieLayoutDefinition(VanillaIZombieLayoutNames.izeInstakill)]
public class IZEInstakillLayout(string nsp, string name) : IZELayout(nsp, name)
{
    /// <summary>
    /// 4 + 6 + 2 + 3 + 2 makes 17.
    /// </summary>
    protected override void FillEndlessContraptions(IIZombieMap map, RandomGenerator rng) =>
        RandomFill(map, rng,
            (4, magichest), (6, mineTNT), (2, punchton), (3, spikeBlock), (2, totenser));
}

[AutoIZombieLayoutDefinition(VanillaIZombieLayoutNames.izeDispensers)]
public class IZEDispensersLayout(string nsp, string name) : IZELayout(nsp, name)
{
    /// <summary>
    /// 6 + 2 + 4 + 4 + 1 makes 17.
    /// </summary>
    protected override void FillEndlessContraptions(IIZombieMap map, RandomGenerator rng) =>
        RandomFill(map, rng,
            (6, dispenser), (2, drivenser), (4, splitenser), (4, silvenser), (1, totenser));
}

[AutoIZombieLayoutDefinition(VanillaIZombieLayoutNames.izeExplosives)]
public class IZEExplosivesLayout(string nsp, string name) : IZELayout(nsp, name)
{
    /// <summary>
    /// Only two kinds, with 13 of the 17 cells going to mines.
    /// </summary>
    protected override void FillEndlessContraptions(IIZombieMap map, RandomGenerator rng) =>
        RandomFill(map, rng,
            (4, magichest), (13, mineTNT));
}

[AutoIZombieLayoutDefinition(VanillaIZombieLayoutNames.izeSpikes)]
public class IZESpikesLayout(string nsp, string name) : IZELayout(nsp, name)
{
    protected override void FillEndlessContraptions(IIZombieMap map, RandomGenerator rng) =>
        RandomFill(map, rng,
            (8, woodenDropper), (9, spikeBlock));
}

[AutoIZombieLayoutDefinition(VanillaIZombieLayoutNames.izeFire)]
public class IZEFireLayout(string nsp, string name) : IZELayout(nsp, name)
{
    /// <summary>
    /// The 3 small dispensers are separate from those that IZELayout adds as rounds go by, so the
    /// board can reach 7.
    /// </summary>
    protected override void FillEndlessContraptions(IIZombieMap map, RandomGenerator rng) =>
        RandomFill(map, rng,
            (3, smallDispenser), (5, soulFurnace), (2, dispenser), (2, splitenser), (2, totenser), (3, hellfire));
}

[AutoIZombieLayoutDefinition(VanillaIZombieLayoutNames.izeAwards)]
public class IZEAwardLayout(string nsp, string name) : IZELayout(nsp, name)
{
    /// <summary>
    /// From the eighth round on, IZELayout adds 4 small dispensers and 4 furnaces to these, for 11
    /// and 6 in all.
    /// </summary>
    protected override void FillEndlessContraptions(IIZombieMap map, RandomGenerator rng) =>
        RandomFill(map, rng,
            (4, mineTNT), (7, smallDispenser), (4, spikeBlock), (2, furnace));
}

[AutoIZombieLayoutDefinition(VanillaIZombieLayoutNames.izeError)]
public class IZEErrorLayout(string nsp, string name) : IZELayout(nsp, name)
{
    /// <summary>
    /// The 2 furnaces here are extra to the shared ones and bring the list to 17.
    /// </summary>
    protected override void FillEndlessContraptions(IIZombieMap map, RandomGenerator rng) =>
        RandomFill(map, rng,
            (15, errorBlock), (2, furnace));
}
