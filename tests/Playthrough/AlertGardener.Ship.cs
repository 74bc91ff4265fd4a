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
            lane.Shooters > 0 && lane.Danger > 0 && lane.Ground.Kinds.Keys.Any(Find(card)!.Against.Contains) && !lane.Machines.Contains(card)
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
            (lane.Ground.Kinds.Keys.Any(Find(card)!.Against.Contains) || (lane.Shooters > 0 && (gardener.IsGreatWaveNear || gardener.IsGreatWaveHere)))
            && !lane.Machines.Contains(card)
                ? gardener.hand.Plant(card, lane.Index, FIRST_SHOOTER_COLUMN, LAST_SMALL_COLUMN) : null)
        {
            Against = Craft.Enemies("bedserker", "pop_captain"),
        },
        // It pushes them over the edge, where there is one beside it.
        ["force_pad"] = new(7, static (gardener, card, lane) => gardener.PushOverboard(card, lane))
        {
            Fits = static level => level.GetAirLanes().Any(),
            Press = static (gardener, pad, _) => ForcePad.GetPadDirection(pad) != gardener.FindEdge(pad.GetColumn(), pad.GetLane()),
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

    // Who comes down a lane with holes has a boat.
    private Move? PushOverboard(NamespaceID kind, Lane lane)
    {
        if (lane.Holes > 0 || lane.LeadsAway || !IsSettled)
            return null;
        var edges = Enumerable.Range(0, WALL_COLUMN).Reverse().Where(column => FindEdge(column, lane.Index) is not null).ToArray();
        return new[] { kind, VanillaContraptionID.gravityPad }.SelectMany(pad => edges.Select(column => hand.Plant(pad, lane.Index, column, column)))
            .FirstOrDefault(static move => move is not null);
    }

    /// <summary>Which way a pad must point there, if there is a hole above or below.</summary>
    private int? FindEdge(int column, int lane) => Level.GetGrid(column, lane + 1)?.IsCloud() == true ? ForcePad.DIRECTION_DOWN
        : Level.GetGrid(column, lane - 1)?.IsCloud() == true ? ForcePad.DIRECTION_UP : null;

    // It pays for whole thirds of free cells, and nothing can stand there for a while.
    private Move? Gild(NamespaceID kind, Lane lane)
    {
        var free = Enumerable.Range(0, Level.GetMaxColumnCount())
            .Count(column => Level.GetGrid(column, lane.Index) is { } cell && PagodaLaser.CanDisableGrid(cell));
        var starshards = (free - 1) / JeweledPagoda.GRIDS_PER_STARSHARD;
        return lane.Ground.Enemies >= QUEUE && starshards > 0 && Level.GetStarshardCount() + starshards <= Level.GetStarshardSlotCount()
            ? hand.Plant(kind, lane.Index, 0, LAST_SMALL_COLUMN) : null;
    }
}
