/*
 * Gives each board of this puzzle its own mix of contraptions, while IZELayout supplies the rest.
 * IZELayout.Fill calls FillEndlessContraptions first and then adds 8 furnaces or small dispensers.
 * On five columns and five lanes that leaves 17 cells, so each list here holds 17 pieces besides
 * its gravity pads, which share cells with others. Keep that sum when changing a count.
 */
using static Lumo.Vanilla.Identifiers.VanillaContraptionID;

namespace Lumo.Vanilla.GameContent.Puzzles;

// The boards of the second endless puzzle.

[AutoIZombieLayoutDefinition(VanillaIZombieLayoutNames.ize2Composite)]
public class IZE2CompositeLayout(string nsp, string name) : IZELayout(nsp, name)
{
    /// <summary>
    /// One of each kind: 18 pieces, of which the gravity pad takes no cell of its own, so 17 cells
    /// are used.
    /// </summary>
    protected override void FillEndlessContraptions(IIZombieMap map, RandomGenerator rng) =>
        RandomFill(map, rng,
            (1, pistenser), (1, punchton), (1, silvenser), (1, magichest), (1, gravityPad), (1, totenser), (1, woodenDropper),
            (1, spikeBlock), (1, hellfire), (1, triplenser), (1, fireworkDispenser), (1, repeatenser), (1, beacon), (1, elasticCloud),
            (1, transfenser), (1, gravelpult), (1, cursedCandle), (1, stoneEye));
}

[AutoIZombieLayoutDefinition(VanillaIZombieLayoutNames.ize2Control)]
public class IZE2ControlLayout(string nsp, string name) : IZELayout(nsp, name)
{
    /// <summary>
    /// 19 pieces in all; less the 2 gravity pads, 17 cells.
    /// </summary>
    protected override void FillEndlessContraptions(IIZombieMap map, RandomGenerator rng) =>
        RandomFill(map, rng,
            (1, hellfire), (3, spikeBlock), (2, gravityPad), (1, drivenser), (1, triplenser), (1, repeatenser), (1, transfenser),
            (2, woodenDropper), (1, pistenser), (1, stoneDropper), (2, gravelpult), (1, fireworkDispenser), (2, stoneEye));
}

[AutoIZombieLayoutDefinition(VanillaIZombieLayoutNames.ize2Dispensers)]
public class IZE2DispensersLayout(string nsp, string name) : IZELayout(nsp, name)
{
    /// <summary>
    /// 20 pieces in all; less the 3 gravity pads, 17 cells.
    /// </summary>
    protected override void FillEndlessContraptions(IIZombieMap map, RandomGenerator rng) =>
        RandomFill(map, rng,
            (3, gravityPad), (1, dispenser), (1, drivenser), (4, silvenser), (5, pistenser), (1, totenser), (1, triplenser),
            (2, repeatenser), (1, transfenser), (1, gunpowderBarrel));
}

[AutoIZombieLayoutDefinition(VanillaIZombieLayoutNames.ize2Fire)]
public class IZE2FireLayout(string nsp, string name) : IZELayout(nsp, name)
{
    /// <summary>
    /// No gravity pads here, so the counts themselves add up to 17.
    /// </summary>
    protected override void FillEndlessContraptions(IIZombieMap map, RandomGenerator rng) =>
        RandomFill(map, rng,
            (5, soulFurnace), (3, woodenDropper), (2, totenser), (3, hellfire), (2, repeatenser), (1, transfenser), (1, fireworkDispenser));
}

[AutoIZombieLayoutDefinition(VanillaIZombieLayoutNames.ize2Impale)]
public class IZE2ImpaleLayout(string nsp, string name) : IZELayout(nsp, name)
{
    /// <summary>
    /// The 5 gravity pads come on top of 17 others, 10 of them silvensers, which makes 22 pieces.
    /// </summary>
    protected override void FillEndlessContraptions(IIZombieMap map, RandomGenerator rng) =>
        RandomFill(map, rng,
            (5, gravityPad), (10, silvenser), (3, pistenser), (2, stoneEye), (2, totenser));
}

[AutoIZombieLayoutDefinition(VanillaIZombieLayoutNames.ize2Instakill)]
public class IZE2InstakillLayout(string nsp, string name) : IZELayout(nsp, name)
{
    protected override void FillEndlessContraptions(IIZombieMap map, RandomGenerator rng) =>
        RandomFill(map, rng,
            (4, magichest), (3, mineTNT), (2, punchton), (3, spikeBlock), (2, totenser), (3, cursedCandle));
}

[AutoIZombieLayoutDefinition(VanillaIZombieLayoutNames.ize2Spectral)]
public class IZE2SpectralLayout(string nsp, string name) : IZELayout(nsp, name)
{
    /// <summary>
    /// 20 pieces in all; the 3 gravity pads leave 17 that need a cell.
    /// </summary>
    protected override void FillEndlessContraptions(IIZombieMap map, RandomGenerator rng) =>
        RandomFill(map, rng,
            (2, soulFurnace), (3, gravityPad), (3, transfenser), (3, beacon), (3, amethystPylon), (3, cursedCandle), (1, gunpowderBarrel),
            (2, glowstone));
}

[AutoIZombieLayoutDefinition(VanillaIZombieLayoutNames.ize2Spikes)]
public class IZE2SpikesLayout(string nsp, string name) : IZELayout(nsp, name)
{
    /// <summary>
    /// 8 + 9 fills the 17 cells with just two kinds.
    /// </summary>
    protected override void FillEndlessContraptions(IIZombieMap map, RandomGenerator rng) =>
        RandomFill(map, rng,
            (8, beacon), (9, spikeBlock));
}

[AutoIZombieLayoutDefinition(VanillaIZombieLayoutNames.ize2Gunpowder)]
public class IZE2GunpowdersLayout(string nsp, string name) : IZELayout(nsp, name)
{
    /// <summary>
    /// The 2 furnaces add to those of IZELayout, so a first round has 10 furnaces in all.
    /// </summary>
    protected override void FillEndlessContraptions(IIZombieMap map, RandomGenerator rng) =>
        RandomFill(map, rng,
            (15, gunpowderBarrel), (2, furnace));
}
