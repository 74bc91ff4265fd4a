/*
 * Supplies the trials that open All, which copies the six chapters one after another into a new
 * array at each read. The entries are built once, when the class is initialised, partly by hand
 * and partly through Row, Column and Dispensers. Dispensers is computed anew at each read, so it
 * is ready in whatever order the static fields of this partial class are initialised. Were it a
 * static field, it could still be null when a chapter asks for it.
 */
namespace Lumo.Playthrough.Worth;

public static partial class Trials
{
    /// <summary>
    /// Dispensers[..1] is a new array with just the first bed, the dispenser in column 0, so
    /// glowstone is set against one dispenser and not five. In soul_furnace the small_dispenser of
    /// Use goes to column 4, beside the dispenser that Instead has in column 3, so the two do not
    /// claim one cell.
    /// </summary>
    private static readonly Trial[] firstChapter =
    [
        new("dispenser", "two lanes at once")
        {
            // These lanes and the cells below belong together: one cell in column 2 for each
            // besieged lane. A lane added here needs its cell there.
            Siege = new("zombie") { Lanes = [TOP, MIDDLE] },
            Cells = [(2, TOP), (2, MIDDLE)],
            Instead = [new("repeatenser", 2)],
        },
        new("furnace", "a sunny day")
        {
            Measure = Measure.Energy,
            Area = VanillaAreaID.day,
            Instead = Row("moonlight_sensor", 0, 1, 2),
        },
        new("obsidian", "before an archer")
        {
            Measure = Measure.Held,
            Siege = new("iron_helmetted_zombie") { Lanes = [TOP, MIDDLE], Wait = 2, Haste = 40 },
            Friends = Column("dispenser", 1, TOP, MIDDLE),
            Cells = [(5, TOP), (5, MIDDLE)],
            Instead = Row("dispenser", 0),
            Seconds = 300,
        },
        new("mine_tnt", "somebody in an iron helmet")
        {
            Siege = new("iron_helmetted_zombie"),
            Cells = [(4, MIDDLE)],
            Instead = [new("dispenser", 2)],
            Seconds = 60,
        },
        new("small_dispenser", "no energy left")
        {
            Siege = new("zombie"),
        },
        new("moonlight_sensor", "a quiet night")
        {
            Measure = Measure.Energy,
            Cells = [(0, MIDDLE), (0, TOP)],
            Instead = Row("furnace", 0, 1),
            Seconds = 180,
        },
        new("glowstone", "ghosts")
        {
            Siege = new("ghost"),
            Friends = Row("dispenser", 1, 2),
            Instead = Dispensers[..1],
        },
        new("punchton", "a crowd at the door")
        {
            Siege = new("iron_helmetted_zombie") { Crowd = 5, CrowdColumn = 6 },
            Friends = [new("obsidian", 5)],
            Cells = [(4, MIDDLE)],
            Instead = Dispensers,
        },
        new("tnt", "a crowd at the wall")
        {
            Siege = new("iron_helmetted_zombie") { Crowd = 8, CrowdColumn = 6 },
            Friends = [new("obsidian", 5)],
            Cells = [(4, MIDDLE)],
            Instead = Dispensers,
            Use = static garden => garden.Trigger("tnt"),
            At = 3,
        },
        new("soul_furnace", "small dispensers to burn")
        {
            Siege = new("zombie"),
            Instead = [new("dispenser", 3)],
            Use = static garden => garden.PlantIfFree(new("small_dispenser", 4)),
            At = 0,
            Every = 8,
        },
        new("silvenser", "many, one behind the other")
        {
            Siege = new("zombie") { Crowd = 4 },
            Cells = [(2, MIDDLE)],
            Instead = Dispensers,
        },
        new("magichest", "somebody huge")
        {
            Siege = new("mutant_zombie") { Wait = 60 },
            Instead = Dispensers,
            Seconds = 60,
        },
    ];
}
