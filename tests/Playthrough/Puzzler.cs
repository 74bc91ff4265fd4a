/*
 * Plays levels whose lanes end at observers: on one tick in thirty it makes at most one move,
 * first from the queued plan, then by collecting a pickup. Only when neither is there, the wave
 * state is normal and no active hostile enemy lives does it search for a new plan. The search
 * tries affordable cards in the lanes not yet passed on copies of the game, so the real one stays
 * as it is until the plan is played.
 */
namespace Lumo.Playthrough;

/// <summary>Sends enemies past the contraptions: thinks each try through to its end, and makes the one that gets through and leaves him most energy.</summary>
public sealed class Puzzler(StageGame game)
{
    private const int TICKS_PER_THOUGHT = 30;
    private const int MOST_SECONDS = 60;
    private const int MOST_AT_ONCE = 4;

    private readonly Queue<Move> plan = [];

    private LevelEngine Level => game.Level;

    public void Act()
    {
        if (Level.GetLevelTime() % TICKS_PER_THOUGHT != 0)
            return;
        if (plan.TryDequeue(out var move))
            game.Play(move);
        else if (game.FindPickup() is { } pickup)
            game.Play(Move.Collect(pickup));
        else if (Level.WaveState == IZombieBehaviour.STATE_NORMAL
            && !HasRunners(Level))
            Think();
    }

    // A wall of bones goes nowhere.
    private static bool HasRunners(LevelEngine level) => level.EntityExists(
        static entity => entity.Type == EntityTypes.ENEMY && !entity.IsDead && entity.IsHostileEntity() && !entity.IsNotActiveEnemy());

    private void Think()
    {
        // Counts are tried lazily from 1 upward, and Take(1) stops at the first that gets through,
        // since each try simulates a whole run. A failed try yields the default, with null energy
        // and a count of 0: it ranks by minus its cost and is made with one card. With 150 energy
        // and a cost of 50, up to 3 are tried; a free card is divided by 1 instead of 0.
        var tries = (
            from observer in Level.FindEntities(static entity => entity.IsEntityOf(VanillaEffectID.izObserver) && !IZObserver.IsPass(entity))
            let lane = observer.GetLane()
            from slot in Enumerable.Range(0, Level.GetSeedSlotCount())
            let cost = Level.GetSeedPackAt(slot)?.GetCost() ?? float.MaxValue
            where cost <= Level.Energy
            let column = FindColumn(slot, lane)
            where column >= 0
            let most = Math.Clamp((int)(Level.Energy / MathF.Max(cost, 1)), 1, MOST_AT_ONCE)
            from result in Enumerable.Range(1, most).Select(count => (Count: count, Energy: GetEnergyAfter(lane, slot, column, count)))
                .Where(static result => result.Energy is not null).Take(1).DefaultIfEmpty()
            orderby result.Energy ?? -cost descending
            select (Lane: lane, Slot: slot, Column: column, Count: Math.Max(result.Count, 1))).ToArray();
        if (tries.Length == 0)
            return;
        // When nobody gets through, the cheapest at least breaks something.
        var chosen = tries[0];
        for (var i = 0; i < chosen.Count; i++)
            plan.Enqueue(Move.Plant(chosen.Slot, chosen.Column, chosen.Lane));
    }

    /// <summary>
    /// The lowest column whose cell accepts the card, or -1. The pack is not null here, because
    /// Think has dropped empty slots by giving them a cost of float.MaxValue.
    /// </summary>
    private int FindColumn(int slot, int lane) => Enumerable.Range(0, Level.GetMaxColumnCount())
        .FirstOrDefault(column => Level.GetGrid(column, lane)!.CanPlaceBlueprint(Level.GetSeedPackAt(slot)!.GetDefinitionID(), out _), -1);

    /// <summary>What there will be to spend when somebody has got through, or nothing when nobody does.</summary>
    private float? GetEnergyAfter(int lane, int slot, int column, int count)
    {
        var thought = game.SaveAndRestore();
        for (var tick = 0; tick < MOST_SECONDS * Level.TPS; tick++)
        {
            if (tick % TICKS_PER_THOUGHT == 0 && tick < count * TICKS_PER_THOUGHT)
                thought.Play(Move.Plant(slot, column, lane));
            thought.Tick();
            if (thought.Level.EntityExists(entity => entity.IsEntityOf(VanillaEffectID.izObserver) && entity.GetLane() == lane && IZObserver.IsPass(entity)))
                return thought.Level.Energy + thought.Level.GetEntities(EntityTypes.PICKUP).Sum(static pickup => pickup.GetEnergyValue());
            // With a count of 2, cards are played at ticks 0 and 30, and an empty lawn ends the
            // try only from tick 61 on.
            if (tick > count * TICKS_PER_THOUGHT && !HasRunners(thought.Level))
                return null;
        }
        return null;
    }
}
