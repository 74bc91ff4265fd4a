namespace Lumo.Playthrough;

// What he knows of the fourth chapter's cards.
public sealed partial class AlertGardener
{
    private const int MOST_BARRELS = 3;
    private const int LANES_PER_BEACON = 2;

    private static Dictionary<string, Craft> Mausoleum => new()
    {
        ["black_hole_bomb"] = new(5) { IsSavedFor = true },
        ["necrotombstone"] = new(4, static (gardener, card, lane) =>
            gardener.IsSettled && !lane.IsUrgent && lane.Shooters > 0 && !lane.Machines.Contains(card)
                ? gardener.hand.Plant(card, lane.Index, FIRST_SHOOTER_COLUMN, LAST_SMALL_COLUMN) : null)
        {
            IsSavedFor = true,
        },
        ["firework_dispenser"] = new(5, static (gardener, card, lane) =>
            lane.Sky.Enemies > 0 && !lane.Machines.Contains(card) ? gardener.hand.Plant(card, lane.Index, FIRST_SHOOTER_COLUMN, LAST_SMALL_COLUMN) : null)
        {
            Against = Craft.Enemies("ghast", "anubisand", "zombie_cloud", "undead_flying_object"),
        },
        ["gunpowder_barrel"] = new(4, static (gardener, card, lane) =>
            gardener.WantsProducers && gardener.IsSettled && gardener.CountMachines(card) < MOST_BARRELS ? gardener.hand.Plant(card, lane.Index, 0, 0, swims: false) : null),
        ["beacon"] = new(3, static (gardener, card, lane) =>
            gardener.IsSettled && lane.Index % LANES_PER_BEACON == 1 && !lane.IsUrgent && !lane.Machines.Contains(card)
                ? gardener.hand.Plant(card, lane.Index, FIRST_SHOOTER_COLUMN, LAST_SMALL_COLUMN) : null)
        {
            IsSavedFor = true,
        },
        ["wooden_fan"] = new(3, static (gardener, card, lane) =>
            lane.IsUrgent && lane.FrontColumn <= LAST_SHOOTER_COLUMN && lane.Enemies >= QUEUE && !lane.Machines.Contains(card)
                ? gardener.hand.Plant(card, lane.Index, FIRST_SHOOTER_COLUMN, 0) : null)
        {
            Press = static (_, _, lane) => lane.Enemies > 0,
        },
    };
}
