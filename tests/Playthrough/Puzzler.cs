namespace Lumo.Playthrough;

/// <summary>Sends enemies past the contraptions: thinks each try through to its end, and makes the cheapest one that gets through.</summary>
public sealed class Puzzler(StageGame game)
{
    private const int TICKS_PER_THOUGHT = 30;
    private const int MOST_SECONDS = 60;
    private const int MOST_AT_ONCE = 3;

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
        var tries = (
            from observer in Level.FindEntities(static entity => entity.IsEntityOf(VanillaEffectID.izObserver) && !IZObserver.IsPass(entity))
            let lane = observer.GetLane()
            from slot in Enumerable.Range(0, Level.GetSeedSlotCount())
            from count in Enumerable.Range(1, MOST_AT_ONCE)
            let cost = Level.GetSeedPackAt(slot)?.GetCost() * count
            where cost <= Level.Energy
            let column = FindColumn(slot, lane)
            where column >= 0
            orderby lane, cost
            select (Lane: lane, Slot: slot, Column: column, Count: count)).ToArray();
        if (tries.Length == 0)
            return;
        // When nobody gets through, the dearest at least break something.
        var (chosenLane, chosenSlot, chosenColumn, chosenCount) = tries.FirstOrDefault(GetsThrough, tries[^1]);
        for (var i = 0; i < chosenCount; i++)
            plan.Enqueue(Move.Plant(chosenSlot, chosenColumn, chosenLane));
    }

    private int FindColumn(int slot, int lane) => Enumerable.Range(0, Level.GetMaxColumnCount())
        .FirstOrDefault(column => Level.GetGrid(column, lane)!.CanPlaceBlueprint(Level.GetSeedPackAt(slot)!.GetDefinitionID(), out _), -1);

    private bool GetsThrough((int Lane, int Slot, int Column, int Count) attempt)
    {
        var (lane, slot, column, count) = attempt;
        var thought = game.SaveAndRestore();
        for (var tick = 0; tick < MOST_SECONDS * Level.TPS; tick++)
        {
            if (tick % TICKS_PER_THOUGHT == 0 && tick < count * TICKS_PER_THOUGHT)
                thought.Play(Move.Plant(slot, column, lane));
            thought.Tick();
            if (thought.Level.EntityExists(entity => entity.IsEntityOf(VanillaEffectID.izObserver) && entity.GetLane() == lane && IZObserver.IsPass(entity)))
                return true;
            if (tick > count * TICKS_PER_THOUGHT && !HasRunners(thought.Level))
                return false;
        }
        return false;
    }
}
