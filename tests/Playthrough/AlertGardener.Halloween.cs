namespace Lumo.Playthrough;

// What he knows of the first chapter's cards.
public sealed partial class AlertGardener
{
    private const float WORTH_A_MINE = 300;
    private const int TRAP_LEAD = 1;
    // A chest takes one, whoever it is.
    private const float WORTH_A_CHEST = 1000;
    // A mine must first be ready.
    private const int MINE_LEAD = 3;
    // As many as he can feed.
    private const int MOST_BURNERS = 3;
    // With a starshard, all of it goes off at once.
    private const int WORTH_A_BLAZE = 45;
    // What a furnace full of souls does.
    private const float BURNING = 1.8f;

    // What takes long to recharge burns long.
    private static readonly NamespaceID[] fuels = [VanillaContraptionID.smallDispenser, VanillaContraptionID.mineTNT, VanillaContraptionID.glowstone];

    private static Dictionary<string, Craft> Halloween => new()
    {
        ["glowstone"] = new(9) { Against = Craft.Enemies("ghost") },
        ["mine_tnt"] = new(7, static (gardener, card, lane) => gardener.Trap(card, lane, MINE_LEAD, WORTH_A_MINE)),
        ["magichest"] = new(7, static (gardener, card, lane) => gardener.Trap(card, lane, TRAP_LEAD, WORTH_A_CHEST)) { Against = Craft.Sturdy },
        ["punchton"] = new(5, static (gardener, card, lane) =>
            gardener.IsHeld(lane) && gardener.HasPlenty && !lane.Machines.Contains(card)
                ? gardener.hand.Plant(card, lane.Index, WALL_COLUMN - 1, WALL_COLUMN - 1) : null)
        {
            Against = Craft.Sturdy,
            Shoots = true,
        },
        ["tnt"] = new(8) { IsSavedFor = true },
        ["soul_furnace"] = new(2, static (gardener, card, lane) => gardener.Burn(card, lane))
        {
            Evoke = static (_, burner, lane) => lane.IsUrgent && SoulFurnace.GetFuel(burner) >= WORTH_A_BLAZE,
        },
    };

    // It eats what stands before it: what costs nothing, and in danger whatever costs little.
    private Move? Burn(NamespaceID kind, Lane lane)
    {
        if (FindMachine(kind, lane) is { } burner)
        {
            return SoulFurnace.GetFuel(burner) > SoulFurnace.REFUEL_THRESOLD ? null
                : fuels.Take(lane.Danger > 0 ? fuels.Length : 1).Select(card => hand.Feed(card, lane.Index, burner.GetColumn() + 1))
                    .FirstOrDefault(static move => move is not null);
        }
        return lane.Danger > 0 && IsSettled && hand.Kinds.Contains(VanillaContraptionID.smallDispenser)
            && CountMachines(kind) < MOST_BURNERS && lane.FrontColumn > LAST_SHOOTER_COLUMN + 1
            ? hand.Plant(kind, lane.Index, LAST_SHOOTER_COLUMN, LAST_SHOOTER_COLUMN) : null;
    }

    private static float? GetFuelPower(NamespaceID contraption) => contraption == VanillaContraptionID.soulFurnace ? BURNING : null;
}
