/*
 * Holds the trials that All places second, among them the two that take place in the dream area.
 * Those two share POND as their lane; the others keep to the middle lane, by MIDDLE or by beds
 * that name no lane. Friends are what a contraption needs around it, such as obsidian in front of
 * spike_block's crowd, while Instead lists what it is set against.
 */
namespace Lumo.Playthrough.Worth;

public static partial class Trials
{
    /// <summary>
    /// A lane and not a column: it stands in the Lanes of a siege, second in a cell and last in a
    /// bed. Only trials whose Area is VanillaAreaID.dream use it, so a new trial in this lane has
    /// to set that Area too.
    /// </summary>
    private const int POND = 2;

    /// <summary>
    /// A cell may be listed more than once: drivenser names (2, MIDDLE) three times and the array
    /// keeps all three, so tidying up the repeats would change the trial.
    /// </summary>
    private static readonly Trial[] secondChapter =
    [
        new("lily_pad", "the middle of a pond")
        {
            // The siege, the cell and the dispenser of Use share the lane POND, and lily_pad and
            // that dispenser even share the cell (2, POND). The dispenser under Instead stands in
            // lane 1, outside the besieged lane. Whoever moves the pad has to move the dispenser
            // in Use with it.
            Area = VanillaAreaID.dream,
            Siege = new("zombie") { Lanes = [POND] },
            Cells = [(2, POND)],
            Instead = [new("dispenser", 2, 1)],
            Use = static garden => garden.PlantIfFree(new("dispenser", 2, POND)),
            At = 0,
        },
        new("drivenser", "a single free cell")
        {
            Siege = new("zombie"),
            Cells = [(2, MIDDLE), (2, MIDDLE), (2, MIDDLE)],
            Instead = [new("repeatenser", 2)],
        },
        new("dream_crystal", "one enemy after the other")
        {
            Measure = Measure.Held,
            Siege = new("iron_helmetted_zombie") { Wait = 50, Haste = 1 },
            Friends = Row("dispenser", 1, 2),
            Cells = [(5, MIDDLE)],
            Instead = Row("obsidian", 5, 6),
            Seconds = 600,
        },
        new("dream_silk", "a contraption without work")
        {
            Measure = Measure.Starshards,
            Friends = [new("dispenser", 3)],
            Instead = [new("magichest", 4)],
            Seconds = 60,
        },
        new("gravity_pad", "those who are too small for arrows")
        {
            Siege = new("cave_spider") { Wait = 3 },
            Friends = Row("dispenser", 0, 1, 2),
            Cells = [(3, MIDDLE)],
            Instead = [new("obsidian", 4)],
        },
        new("vortex_hopper", "a crowd of swimmers")
        {
            Area = VanillaAreaID.dream,
            Siege = new("zombie") { Lanes = [POND], Crowd = 5 },
            Cells = [(3, POND)],
            Instead = [new("lily_pad", 3, POND)],
        },
        new("pistenser", "somebody who flies")
        {
            Siege = new("zombie_cloud"),
            Cells = [(2, MIDDLE)],
            Instead = Dispensers,
        },
        new("totenser", "a crowd at the door")
        {
            Siege = new("zombie") { Crowd = 5 },
            Cells = [(2, MIDDLE)],
            Friends = [new("obsidian", 3)],
            Instead = Dispensers,
        },
        new("wooden_dropper", "few cells")
        {
            Siege = new("zombie"),
            Cells = [(2, MIDDLE)],
            Instead = Dispensers,
        },
        new("spike_block", "a crowd at the wall")
        {
            Siege = new("zombie") { Crowd = 5 },
            Friends = [new("obsidian", 3)],
            Cells = [(4, MIDDLE)],
            Instead = Dispensers,
        },
        new("stone_dropper", "heavy ones")
        {
            Siege = new("iron_helmetted_zombie"),
            Cells = [(2, MIDDLE)],
            Instead = Dispensers,
        },
        new("stone_shield", "a fighter among those who explode")
        {
            Measure = Measure.Held,
            Siege = new("berserker") { Wait = 20, Haste = 0.97f },
            Friends = [new("totenser", 4), new("dispenser", 1)],
            Cells = [(4, MIDDLE)],
            Instead = [new("obsidian", 5), new("dispenser", 2)],
            Seconds = 300,
        },
    ];
}
