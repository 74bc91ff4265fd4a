using Lumo.Vanilla.GameContent.Contraptions.Chapter5;
using Lumo.Vanilla.GameContent.Contraptions.Chapter6;

namespace Lumo.Playthrough;

// What he knows of the fifth chapter's cards.
public sealed partial class AlertGardener
{
    // In dispensers.
    private const float STRONG = 3;

    private static Dictionary<string, Craft> Ship => new()
    {
        // Arrows come back from it, and giants, too.
        ["elastic_cloud"] = new(6, static (gardener, card, lane) =>
            lane.Ground.Kinds.Keys.Any(Find(card)!.Against.Contains) && !lane.Machines.Contains(card)
                ? gardener.hand.Plant(card, lane.Index, Math.Min(WALL_COLUMN, lane.FrontColumn - TRAP_LEAD), FIRST_SHOOTER_COLUMN) : null)
        {
            Against = Craft.Enemies("skeleton", "mutant_zombie", "dullahan"),
        },
        ["jeweled_pagoda"] = new(4, static (gardener, card, lane) => gardener.Gild(card, lane)),
        // Between them, when they stand close together at a wall.
        ["cursed_candle"] = new(5, static (gardener, card, lane) =>
            gardener.CountQueue(lane) >= QUEUE && lane.FrontColumn > FIRST_SHOOTER_COLUMN
                ? gardener.hand.Plant(card, lane.Index, lane.FrontColumn - TRAP_LEAD, lane.FrontColumn + TRAP_LEAD, swims: false) : null),
        // It sees the whole lane from far behind. Whoever runs against time runs half as far, and a great wave takes twice as long.
        ["stone_eye"] = new(6, static (gardener, card, lane) =>
            (lane.Ground.Kinds.Keys.Any(Find(card)!.Against.Contains) || (lane.Shooters > 0 && (gardener.IsGreatWaveNear || gardener.IsGreatWaveHere))) && !lane.Machines.Contains(card)
                ? gardener.hand.Plant(card, lane.Index, FIRST_SHOOTER_COLUMN, LAST_SMALL_COLUMN) : null)
        {
            Against = Craft.Enemies("bedserker", "pop_captain"),
        },
        // Where there are holes, few machines find a place: whoever comes there is sent next door.
        ["force_pad"] = new(1, static (gardener, card, lane) => gardener.SendAway(card, lane))
        {
            Press = static (_, pad, _) => ForcePad.GetPadDirection(pad) != ForcePad.DIRECTION_DOWN,
        },
        // Its beam is for those who stand one behind the other, and lets the others hit them harder.
        ["transfenser"] = new(0, static (gardener, card, lane) =>
            gardener.IsHeld(lane) && gardener.CountQueue(lane) > QUEUE && !lane.Machines.Contains(card)
                ? gardener.hand.Plant(card, lane.Index, FIRST_SHOOTER_COLUMN, LAST_SMALL_COLUMN) : null)
        {
            Shoots = true,
            Press = static (gardener, machine, lane) => Transfenser.IsShooterMode(machine)
                ? gardener.CountQueue(lane) > QUEUE || (lane.Enemies > 0 && lane.Ground.Power > STRONG) : gardener.CountQueue(lane) == 0,
        },
    };

    private bool IsGreatWaveHere => Level.GetWavesPerFlag() is > 0 and var waves && Level.CurrentWave > 0 && Level.CurrentWave % waves == 0;

    private Move? SendAway(NamespaceID kind, Lane lane) =>
        lane.Holes == 0 || lane.LeadsAway || lane.Machines.Contains(kind) || !IsSettled ? null
            : hand.Plant(lane.Machines.Contains(VanillaContraptionID.gravityPad) ? kind : VanillaContraptionID.gravityPad, lane.Index, WALL_COLUMN, WALL_COLUMN);

    // It pays for whole thirds of free cells, and nothing can stand there for a while.
    private Move? Gild(NamespaceID kind, Lane lane)
    {
        var free = Enumerable.Range(0, Level.GetMaxColumnCount()).Count(column => Level.GetGrid(column, lane.Index) is { } cell && PagodaLaser.CanDisableGrid(cell));
        var starshards = (free - 1) / JeweledPagoda.GRIDS_PER_STARSHARD;
        return lane.Ground.Enemies >= QUEUE && starshards > 0 && Level.GetStarshardCount() + starshards <= Level.GetStarshardSlotCount()
            ? hand.Plant(kind, lane.Index, 0, LAST_SMALL_COLUMN) : null;
    }
}
