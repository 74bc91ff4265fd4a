/*
 * Lists the trials that All places between fourthChapter and sixthChapter. An entry names a
 * contraption and then sets the conditions for it: a siege, friends, cells, and under Instead the
 * beds it is set against. A property that an entry leaves out keeps what Trial itself gives it.
 * The Use lambdas are static, so they work on the garden handed to them and capture nothing that
 * could pass from one trial to the next.
 */
namespace Lumo.Playthrough.Worth;

public static partial class Trials
{
    /// <summary>
    /// In Column the first number is the column and the rest are lanes: Column("dispenser", 0, 0,
    /// TOP, MIDDLE, BOTTOM, 4) gives five beds in column 0, in lanes 0, 1, MIDDLE, 3 and 4.
    /// elastic_cloud has the same settings as lightning_orb in thirdChapter, so a change to one
    /// alone means the two can no longer be compared.
    /// </summary>
    private static readonly Trial[] fifthChapter =
    [
        new("beacon", "the lanes above and below")
        {
            // TOP and BOTTOM are lanes 1 and 3 while the cell is in MIDDLE, so the beacon's own
            // lane is not besieged.
            Siege = new("zombie") { Lanes = [TOP, BOTTOM], Wait = 5 },
            Cells = [(2, MIDDLE)],
            Instead = [new("triplenser", 2)],
        },
        new("wooden_fan", "a crowd at the door")
        {
            Measure = Measure.Held,
            Siege = new("leather_capped_zombie") { Crowd = 5, CrowdColumn = 4 },
            Friends = Row("dispenser", 1, 2),
            Cells = [(0, MIDDLE)],
            Instead = Row("dispenser", 0, 3),
            Use = static garden => garden.Trigger("wooden_fan"),
            At = 3,
            Seconds = 300,
        },
        new("elastic_cloud", "a troop of archers")
        {
            Measure = Measure.Held,
            Siege = new("skeleton") { Crowd = 5, CrowdColumn = 7, Wait = 5 },
            Friends = Row("dispenser", 1, 2),
            Cells = [(5, MIDDLE)],
            Instead = [new("obsidian", 5), new("dispenser", 0)],
            Seconds = 300,
        },
        new("jeweled_pagoda", "no time")
        {
            Measure = Measure.Starshards,
            Cells = [(1, MIDDLE)],
            Friends = Column("dispenser", 0, 0, TOP, MIDDLE, BOTTOM, 4),
            Instead = Column("dream_silk", 0, 0, TOP, MIDDLE, BOTTOM, 4),
            Seconds = 30,
        },
        new("transfenser", "a long row of them")
        {
            Siege = new("zombie") { Crowd = 8 },
            Friends = [new("obsidian", 4)],
            Cells = [(2, MIDDLE)],
            Instead = Dispensers,
            Use = static garden => garden.Trigger("transfenser"),
        },
        new("gravelpult", "heavy ones")
        {
            Siege = new("iron_helmetted_zombie"),
            Cells = [(2, MIDDLE)],
            Instead = Dispensers,
        },
        new("cursed_candle", "a crowd at the door")
        {
            Siege = new("leather_capped_zombie") { Crowd = 6 },
            Cells = [(4, MIDDLE)],
            Instead = Row("dispenser", 2),
        },
        new("stone_eye", "before many archers")
        {
            Measure = Measure.Held,
            Siege = new("zombie") { Wait = 4 },
            Friends = Row("dispenser", 0, 1, 2),
            Cells = [(3, MIDDLE)],
            Instead = Row("dispenser", 3, 4, 5),
            Seconds = 300,
        },
    ];
}
