/*
 * Defines boards by an enemy list, set in the constructor, and a Fill method that places
 * contraptions on the map. The number given to the base constructor is the count of columns. The
 * counts in Fill are matched to a map of five lanes, so a change to one count should be balanced
 * by another.
 */
using static Lumo.Vanilla.Identifiers.VanillaContraptionID;

namespace Lumo.Vanilla.GameContent.Puzzles;

// The three boards of the mausoleum's puzzle day.

[AutoIZombieLayoutDefinition(VanillaIZombieLayoutNames.dispenserPunchton4)]
public class DispenserPuntchtonLayout : IZombieLayoutDefinition
{
    public DispenserPuntchtonLayout(string nsp, string name) : base(nsp, name, 4) =>
        Blueprints = [VanillaEnemyID.zombie, VanillaEnemyID.gargoyle, VanillaEnemyID.ironHelmettedZombie];

    /// <summary>
    /// The counts add up to 20, which is 4 columns by 5 lanes.
    /// </summary>
    public override void Fill(IIZombieMap map, RandomGenerator rng) =>
        RandomFill(map, rng, (5, dispenser), (8, furnace), (4, silvenser), (3, punchton));
}

[AutoIZombieLayoutDefinition(VanillaIZombieLayoutNames.highAndLow4)]
public class HighAndLow4Layout : IZombieLayoutDefinition
{
    public HighAndLow4Layout(string nsp, string name) : base(nsp, name, 4) =>
        Blueprints = [VanillaEnemyID.zombie, VanillaEnemyID.leatherCappedZombie, VanillaEnemyID.ghast, VanillaEnemyID.caveSpider];

    /// <summary>
    /// The 24 pieces exceed the 20 cells because the 4 gravity pads can share a cell with another
    /// contraption.
    /// </summary>
    public override void Fill(IIZombieMap map, RandomGenerator rng) =>
        RandomFill(map, rng, (8, furnace), (3, pistenser), (2, spikeBlock), (7, dispenser), (4, gravityPad));
}

[AutoIZombieLayoutDefinition(VanillaIZombieLayoutNames.tolvane5)]
public class Tolvane5 : IZombieLayoutDefinition
{
    public Tolvane5(string nsp, string name) : base(nsp, name, 5) =>
        Blueprints = [VanillaEnemyID.zombie, VanillaEnemyID.leatherCappedZombie, VanillaEnemyID.mesmerizer, VanillaEnemyID.berserker, VanillaEnemyID.dullahan];

    public override void Fill(IIZombieMap map, RandomGenerator rng)
    {
        // The fixed pieces take 9 cells: 5 obsidian in column 4, 2 glowstones and 2 tesla coils.
        // They go in before the random ones, whose 16 pieces match what is left of 25.
        for (var lane = 0; lane < map.Lanes; lane++)
            Insert(map, 4, lane, obsidian);
        Insert(map, 3, 0, glowstone);
        Insert(map, 3, 4, glowstone);
        Insert(map, 2, 1, teslaCoil);
        Insert(map, 2, 3, teslaCoil);
        RandomFill(map, rng, (8, furnace), (4, mineTNT), (4, spikeBlock));
    }
}
