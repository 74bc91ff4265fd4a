/*
 * Holds the trials that All places third, where several contraptions are tried against sieges in
 * three lanes at once. ThreeLanes feeds both the Lanes of a siege and the beds that Column makes,
 * so that friends and replacements cover the lanes under siege. It returns a new array at each
 * read, so no two entries share one.
 */
namespace Lumo.Playthrough.Worth;

public static partial class Trials
{
    /// <summary>
    /// Column("dispenser", 1, ThreeLanes) gives beds in column 1 for lanes 1, MIDDLE and 3.
    /// thunder_drum has its friends there and its replacements in column 2, so the two groups do
    /// not claim the same cells. giant_bowl is broken at 309 of 310 Seconds; At has to stay below
    /// Seconds when either is changed. devourer has a friend but nothing under Instead, and the
    /// obsidian in column 3 is its wall.
    /// </summary>
    private static readonly Trial[] thirdChapter =
    [
        new("golden_apple", "somebody on a horse")
        {
            // Dispensers stands for columns 0, 1, 2, 4 and 5, leaving out column 3. It includes
            // column 4, the cell of golden_apple, since the two are alternatives.
            Siege = new("dullahan") { Wait = 30 },
            Cells = [(4, MIDDLE)],
            Instead = Dispensers,
        },
        new("thunder_drum", "a crowd everywhere")
        {
            Siege = new("zombie") { Lanes = ThreeLanes, Crowd = 4, Wait = 4 },
            Friends = Column("dispenser", 1, ThreeLanes),
            Cells = [(0, MIDDLE)],
            Instead = Column("dispenser", 2, ThreeLanes),
            Use = static garden => garden.Trigger("thunder_drum"),
            At = 4,
            Every = 5,
        },
        new("tesla_coil", "those who fly, everywhere")
        {
            Siege = new("anubisand") { Lanes = ThreeLanes },
            Cells = [(3, MIDDLE)],
            Instead = Column("pistenser", 2, MIDDLE, TOP),
        },
        new("giant_bowl", "five minutes of peace")
        {
            Measure = Measure.Starshards,
            Friends = Column("dispenser", 1, ThreeLanes),
            Instead = Column("dream_silk", 1, ThreeLanes),
            Use = static garden => garden.Break("giant_bowl"),
            At = 309,
            Seconds = 310,
        },
        new("note_block", "many, one behind the other")
        {
            Siege = new("zombie") { Crowd = 4 },
            Cells = [(2, MIDDLE)],
            Instead = Dispensers,
        },
        new("lightning_orb", "a troop of archers")
        {
            Measure = Measure.Held,
            Siege = new("skeleton") { Crowd = 5, CrowdColumn = 7, Wait = 5 },
            Friends = Row("dispenser", 1, 2),
            Cells = [(5, MIDDLE)],
            Instead = [new("obsidian", 5), new("dispenser", 0)],
            Seconds = 300,
        },
        new("devourer", "a wall to be taken back")
        {
            Measure = Measure.Energy,
            Friends = [new("obsidian", 3)],
        },
        new("hellfire", "before many archers")
        {
            Siege = new("zombie") { Wait = 4 },
            Friends = Row("dispenser", 0, 1, 2),
            Cells = [(3, MIDDLE)],
            Instead = Row("dispenser", 4, 5),
        },
        new("triplenser", "three lanes, and a single free cell")
        {
            Siege = new("zombie") { Lanes = ThreeLanes, Wait = 5 },
            Cells = [(2, MIDDLE)],
            Instead = [new("repeatenser", 2)],
        },
        new("repeatenser", "a single free cell")
        {
            Siege = new("iron_helmetted_zombie"),
            Cells = [(2, MIDDLE)],
            Instead = [new("silvenser", 2)],
        },
    ];
}
