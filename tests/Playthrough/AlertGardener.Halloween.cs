namespace Lumo.Playthrough;

// What he knows of the first chapter's cards.
public sealed partial class AlertGardener
{
    private const float WORTH_A_MINE = 300;
    private const int TRAP_LEAD = 1;
    // A mine must first be ready.
    private const int MINE_LEAD = 3;
    // As many as he can feed.
    private const int MOST_BURNERS = 2;
    // What a furnace full of souls does.
    private const float BURNING = 1.8f;

    private static Dictionary<string, Craft> Halloween => new()
    {
        ["glowstone"] = new(9) { Against = Craft.Enemies("ghost") },
        ["mine_tnt"] = new(7, static (gardener, card, lane) => gardener.Trap(card, lane, MINE_LEAD, WORTH_A_MINE)),
        ["magichest"] = new(7, static (gardener, card, lane) => gardener.Trap(card, lane, TRAP_LEAD, STURDY_ENEMY)) { Against = Craft.Sturdy },
        ["punchton"] = new(5, static (gardener, card, lane) =>
            gardener.IsHeld(lane) && gardener.HasPlenty && !lane.Machines.Contains(card) ? gardener.hand.Plant(card, lane.Index, WALL_COLUMN - 1, WALL_COLUMN - 1) : null)
        {
            Against = Craft.Sturdy,
            Shoots = true,
        },
        ["tnt"] = new(8) { IsSavedFor = true },
        ["soul_furnace"] = new(2, static (gardener, card, lane) => gardener.Burn(card, lane)),
    };

    // It eats what stands before it, so it gets what costs nothing.
    private Move? Burn(NamespaceID kind, Lane lane)
    {
        var burner = FindMachine(kind, lane);
        if (burner is not null && SoulFurnace.GetFuel(burner) <= SoulFurnace.REFUEL_THRESOLD)
            return hand.Plant(VanillaContraptionID.smallDispenser, lane.Index, burner.GetColumn() + 1, burner.GetColumn() + 1);
        return burner is null && lane.Danger > 0 && IsSettled && hand.Kinds.Contains(VanillaContraptionID.smallDispenser) && CountMachines(kind) < MOST_BURNERS
            ? hand.Plant(kind, lane.Index, LAST_SHOOTER_COLUMN, LAST_SHOOTER_COLUMN) : null;
    }

    private static float? GetFuelPower(NamespaceID contraption) => contraption == VanillaContraptionID.soulFurnace ? BURNING : null;
}
