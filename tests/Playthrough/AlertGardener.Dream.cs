namespace Lumo.Playthrough;

// What he knows of the second chapter's cards.
public sealed partial class AlertGardener
{
    private static Dictionary<string, Craft> Dream => new()
    {
        ["dream_silk"] = new(3, static (gardener, card, lane) =>
            gardener.IsSettled && gardener.LacksStarshards && !lane.IsUrgent ? gardener.hand.Plant(card, lane.Index, FIRST_SHOOTER_COLUMN - 1, 0) : null),
        ["gravity_pad"] = new(6, static (gardener, card, lane) =>
            lane.Shooters > 0 && Find(card)!.Helps(gardener.expected) && !lane.Machines.Contains(card)
                ? gardener.hand.Plant(card, lane.Index, WALL_COLUMN - 1, LAST_SHOOTER_COLUMN + 1) : null)
        {
            Against = [.. Craft.Small, .. Craft.Enemies("ghast")],
        },
        ["vortex_hopper"] = new(3, static (gardener, card, lane) => gardener.Trap(card, lane, TRAP_LEAD, STURDY_ENEMY)),
        ["spike_block"] = new(5, static (gardener, card, lane) => gardener.Spike(card, lane)),
    };

    private Move? Spike(NamespaceID kind, Lane lane) =>
        IsHeld(lane) && (HasPlenty || lane.Ground.Enemies >= QUEUE) ? hand.Plant(kind, lane.Index, WALL_COLUMN + 1, WALL_COLUMN + 1) : null;
}
