namespace Lumo.Playthrough;

// What he knows of the third chapter's cards.
public sealed partial class AlertGardener
{
    private const int ENOUGH_SHOTS = 2;

    private static Dictionary<string, Craft> Castle => new()
    {
        ["golden_apple"] = new(6, static (gardener, card, lane) => gardener.Trap(card, lane, TRAP_LEAD, STURDY_ENEMY)) { Against = Craft.Sturdy },
        ["thunder_drum"] = new(5, static (gardener, card, lane) =>
            gardener.HasPlenty && lane.Shooters >= ENOUGH_SHOTS && !gardener.Level.EntityExists(card)
                ? gardener.hand.Plant(card, lane.Index, LAST_SHOOTER_COLUMN, LAST_SMALL_COLUMN) : null)
        {
            Press = static (gardener, _, _) => gardener.Level.FindEntities(IsEnemy).Count(gardener.IsOnLawn) >= CROWDED,
        },
        ["stone_shield"] = new(3, static (gardener, card, lane) => gardener.Cover(card, lane)),
        ["giant_bowl"] = new(2, static (gardener, card, lane) => gardener.Cover(card, lane)),
        ["hellfire"] = new(6, static (gardener, card, lane) =>
            lane.Shooters >= ENOUGH_SHOTS && !lane.Machines.Contains(card) && gardener.HasPlenty
                ? gardener.hand.Plant(card, lane.Index, LAST_SMALL_COLUMN, LAST_SHOOTER_COLUMN + 1) : null),
    };

    private Move? Cover(NamespaceID kind, Lane lane) =>
        HasPlenty && lane.Danger > 0 ? hand.Plant(kind, lane.Index, WALL_COLUMN, FIRST_SHOOTER_COLUMN) : null;
}
