/*
 * Holds the trials that All places fourth, most of them sieges and two of them measured by energy.
 * Where both sides of a comparison have something to set off, one Use serves both by naming two
 * kinds: black_hole_bomb and tnt, or desire_pot and furnace. A new kind under Instead therefore
 * has to be named in Use as well.
 */
namespace Lumo.Playthrough.Worth;

public static partial class Trials
{
    /// <summary>
    /// Column keeps the order of its lanes: Column("pistenser", 2, MIDDLE, TOP) gives the middle
    /// bed first.
    /// </summary>
    private static readonly Trial[] fourthChapter =
    [
        new("splitenser", "enemies before and behind")
        {
            // CrowdColumn 2 lies between the obsidian in column 0 and the cell in column 4. Moving
            // one of them alone can change which side of the splitenser the crowd is on.
            Siege = new("zombie") { Crowd = 4, CrowdColumn = 2 },
            Friends = [new("obsidian", 0)],
            Cells = [(4, MIDDLE)],
            Instead = [new("dispenser", 4), new("dispenser", 3)],
        },
        new("necrotombstone", "a long night")
        {
            Siege = new("zombie"),
            Cells = [(2, MIDDLE)],
            Instead = Dispensers,
        },
        new("black_hole_bomb", "a crowd everywhere")
        {
            Siege = new("iron_helmetted_zombie") { Lanes = ThreeLanes, Crowd = 5 },
            Cells = [(4, MIDDLE)],
            Instead = [new("tnt", 4, TOP), new("tnt", 4, BOTTOM)],
            Use = static garden => garden.Trigger("black_hole_bomb", "tnt"),
            Seconds = 30,
        },
        new("desire_pot", "costly blueprints, and a starshard")
        {
            Measure = Measure.Energy,
            Blueprints = ["dispenser", "triplenser", "necrotombstone"],
            Instead = [new("furnace", 3)],
            Use = static garden => garden.Evoke("desire_pot", "furnace"),
            Seconds = 10,
        },
        new("gunpowder_barrel", "a single free cell")
        {
            Measure = Measure.Energy,
            Instead = [new("furnace", 3)],
            Seconds = 240,
        },
        new("firework_dispenser", "a swarm in the air")
        {
            Siege = new("anubisand") { Lanes = ThreeLanes, Crowd = 2, Wait = 5 },
            Friends = Column("obsidian", 4, ThreeLanes),
            Cells = [(2, MIDDLE)],
            Instead = Column("pistenser", 2, MIDDLE, TOP),
        },
    ];
}
