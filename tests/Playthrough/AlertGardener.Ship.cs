using Lumo.Vanilla.GameContent.Contraptions.Chapter5;

namespace Lumo.Playthrough;

// What he knows of the fifth chapter's cards.
public sealed partial class AlertGardener
{
    private static Dictionary<string, Craft> Ship => new()
    {
        ["elastic_cloud"] = new(4, static (gardener, card, lane) =>
            lane.IsUrgent && lane.Ground.Enemies > 0 && lane.FrontColumn > FIRST_SHOOTER_COLUMN && lane.FrontColumn < gardener.Level.GetMaxColumnCount()
                ? gardener.hand.Plant(card, lane.Index, lane.FrontColumn - TRAP_LEAD, FIRST_SHOOTER_COLUMN) : null),
        ["jeweled_pagoda"] = new(4, static (gardener, card, lane) =>
            lane.Ground.Enemies >= QUEUE && lane.Machines.Count <= CROWDED && gardener.LacksStarshards
                ? gardener.hand.Plant(card, lane.Index, 0, LAST_SMALL_COLUMN) : null),
        ["cursed_candle"] = new(5, static (gardener, card, lane) =>
            gardener.CountQueue(lane) >= QUEUE && lane.FrontColumn > FIRST_SHOOTER_COLUMN
                ? gardener.hand.Plant(card, lane.Index, lane.FrontColumn - TRAP_LEAD, lane.FrontColumn - TRAP_LEAD, swims: false) : null),
        ["stone_eye"] = new(6, static (gardener, card, lane) =>
            lane.Shooters > 0 && lane.Enemies >= QUEUE && !lane.Machines.Contains(card)
                ? gardener.hand.Plant(card, lane.Index, LAST_SMALL_COLUMN, FIRST_SHOOTER_COLUMN) : null),
        // Its beam is for those who stand one behind the other.
        ["transfenser"] = new(0)
        {
            Shoots = true,
            Press = static (gardener, machine, lane) => Transfenser.IsShooterMode(machine) == gardener.CountQueue(lane) > QUEUE,
        },
    };
}
