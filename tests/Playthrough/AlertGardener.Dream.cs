namespace Lumo.Playthrough;

// What he knows of the second chapter's cards.
public sealed partial class AlertGardener
{
    // How far before it a totem burns.
    private const int BREATH = 2;

    private static readonly NamespaceID[] heavy = Craft.Enemies("mutant_zombie", "mega_mutant_zombie");

    private static Dictionary<string, Craft> Dream => new()
    {
        ["drivenser"] = new(4, static (gardener, card, lane) => gardener.Grow(card, lane)) { Shoots = true },
        ["dream_silk"] = new(3, static (gardener, card, lane) =>
            gardener.IsSettled && gardener.LacksStarshards && !lane.IsUrgent ? gardener.hand.Plant(card, lane.Index, FIRST_SHOOTER_COLUMN - 1, 0) : null),
        ["gravity_pad"] = new(6, static (gardener, card, lane) =>
            lane.Shooters > 0 && Find(card)!.Helps(gardener.expected) && !lane.Machines.Contains(card)
                ? gardener.hand.Plant(card, lane.Index, WALL_COLUMN - 1, LAST_SHOOTER_COLUMN + 1) : null)
        {
            Against = [.. Craft.Small, .. Craft.Enemies("ghast")],
        },
        ["vortex_hopper"] = new(3, static (gardener, card, lane) => gardener.Trap(card, lane, TRAP_LEAD, STURDY_ENEMY)),
        ["totenser"] = new(0, static (gardener, card, lane) => gardener.Roast(card, lane)) { Shoots = true, IsSavedFor = true },
        ["spike_block"] = new(5, static (gardener, card, lane) => gardener.Spike(card, lane)),
    };

    // It costs little but comes seldom, so he never lets it wait. One place is enough for five.
    private Move? Grow(NamespaceID kind, Lane lane) =>
        lane.Danger > 0 && lane.FrontColumn >= FIRST_SHOOTER_COLUMN + NEAR
            ? hand.Plant(kind, lane.Index, FIRST_SHOOTER_COLUMN, LAST_SHOOTER_COLUMN) : null;

    // Its fire reaches those who stand at the wall.
    private Move? Roast(NamespaceID kind, Lane lane) =>
        lane.Danger > 0 && !lane.Machines.Contains(kind) && FindWall(lane) is { } wall && wall.GetColumn() < lane.FrontColumn
            ? hand.Plant(kind, lane.Index, wall.GetColumn() - BREATH, FIRST_SHOOTER_COLUMN) : null;

    // A wall where they queue, and spikes under their feet, if those are not too heavy.
    private Move? Spike(NamespaceID kind, Lane lane)
    {
        if (!IsSettled || lane.Ground.Enemies == 0 || lane.Ground.Kinds.Keys.Any(heavy.Contains)
            || (lane.Danger <= 0 && !HasPlenty) || Level.IsWaterLane(lane.Index))
            return null;
        return FindWall(lane)?.GetColumn() is { } wall ? hand.Plant(kind, lane.Index, wall + 1, wall + 1)
            : lane.FrontColumn > WALL_COLUMN ? PlantWall(lane, WALL_COLUMN, LAST_SMALL_COLUMN) : null;
    }

    private Entity? FindWall(Lane lane) => Level
        .FindEntities(entity => entity.Type == EntityTypes.PLANT && !entity.IsDead && entity.GetLane() == lane.Index && IsWall(entity.GetDefinitionID()))
        .MaxBy(static wall => wall.GetColumn());
}
