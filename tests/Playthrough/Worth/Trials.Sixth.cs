/*
 * Holds the trials that end All, many of them for contraptions that stand beside or in the place
 * of another: spike_block in column 4 under diamond_spikes, stone_dropper in column 2 under
 * golden_dropper. In such entries the column of the friend and that of the cell are the same and
 * have to be changed together. Spreads join the arrays of Row, Column and Square with single beds,
 * in the order written.
 */
namespace Lumo.Playthrough.Worth;

public static partial class Trials
{
    /// <summary>
    /// Square("obsidian", 2, 4) gives four beds: column 2 in lanes 1 and 3, then column 4 in lanes
    /// 1 and 3. With the four single tnt beds, nether_reactor_core has eight friends around column
    /// 3. Its Use breaks giant_bowl, a kind that stands under Instead, and its At is 239 against
    /// 240 Seconds, so a change to Seconds has to take At along. For nuke, Column and the single
    /// bed make four tnt, and Use names both nuke and tnt.
    /// </summary>
    private static readonly Trial[] sixthChapter =
    [
        new("cooling_cell", "a blueprint that rests")
        {
            // No other trial in the six chapters is measured by Recharge. There is no siege and
            // nothing under Instead; tnt is both the friend in column 3 and the one blueprint, so
            // another kind has to be put in both places.
            Measure = Measure.Recharge,
            Friends = [new("tnt", 3)],
            Blueprints = ["tnt"],
            Seconds = 10,
        },
        new("amethyst_pylon", "many, one behind the other")
        {
            Siege = new("zombie") { Crowd = 5 },
            Friends = [new("glowstone", 1)],
            Cells = [(2, MIDDLE)],
            Instead = Dispensers,
        },
        new("nuke", "the last moment")
        {
            Siege = new("iron_helmetted_zombie") { Lanes = ThreeLanes, Crowd = 12 },
            Cells = [(4, MIDDLE)],
            Instead = [.. Column("tnt", 4, ThreeLanes), new("tnt", 3)],
            Use = static garden => garden.Trigger("nuke", "tnt"),
            Seconds = 30,
        },
        new("nether_reactor_core", "costly neighbours")
        {
            Measure = Measure.Starshards,
            Friends = [.. Square("obsidian", 2, 4), new("tnt", 3, TOP), new("tnt", 3, BOTTOM), new("tnt", 2), new("tnt", 4)],
            Instead = [new("giant_bowl", 0), new("giant_bowl", 1)],
            Use = static garden => garden.Break("giant_bowl"),
            At = 239,
            Seconds = 240,
        },
        new("infectenser", "a crowd at the wall")
        {
            Siege = new("zombie") { Crowd = 8, Wait = 3 },
            Friends = [new("obsidian", 4), new("splitenser", 2)],
            Cells = [(2, MIDDLE)],
            Instead = Dispensers,
        },
        new("force_pad", "a lane without archers")
        {
            Measure = Measure.Held,
            Siege = new("zombie") { Lanes = [TOP] },
            Friends = [new("gravity_pad", 6, TOP), .. Row("dispenser", 0, 1, 2)],
            Cells = [(6, TOP)],
            Instead = [new("obsidian", 4, TOP)],
            Use = static garden => garden.Trigger("force_pad"),
            At = 0,
            Seconds = 300,
        },
        new("golden_dropper", "many, one behind the other")
        {
            Siege = new("zombie") { Crowd = 5 },
            Friends = [new("stone_dropper", 2)],
            Cells = [(2, MIDDLE)],
            Instead = Row("dispenser", 0, 1, 3),
        },
        new("skyward_beacon", "a crowd at the wall")
        {
            Siege = new("iron_helmetted_zombie") { Crowd = 8 },
            Friends = [new("obsidian", 4), new("beacon", 1)],
            Cells = [(1, MIDDLE)],
            Instead = Row("dispenser", 0, 2, 3),
            Use = static garden => garden.Aim(5),
        },
        new("high_frequency_pulse_dispenser", "a single free cell")
        {
            Siege = new("zombie") { Wait = 3 },
            Friends = [new("repeatenser", 2)],
            Cells = [(2, MIDDLE)],
            Instead = [new("triplenser", 1)],
        },
        new("diamond_spikes", "a crowd at the wall")
        {
            Siege = new("iron_helmetted_zombie") { Crowd = 5 },
            Friends = [new("obsidian", 3), new("spike_block", 4)],
            Cells = [(4, MIDDLE)],
            Instead = Row("dispenser", 1, 2),
        },
        new("brick_cannon", "a crowd at the wall")
        {
            Siege = new("iron_helmetted_zombie") { Crowd = 8 },
            Friends = [new("obsidian", 4), .. Row("gravelpult", 0, 1)],
            Cells = [(0, MIDDLE)],
            Instead = Row("repeatenser", 2, 3),
            Use = static garden => garden.Aim(5),
            Every = 1,
        },
    ];
}
