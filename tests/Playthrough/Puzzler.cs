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
        if (Level.GetLevelTime() % TICKS_PER_THOUGHT != 0 || Level.WaveState != IZombieBehaviour.STATE_NORMAL)
            return;
        if (plan.TryDequeue(out var move))
            game.Play(move);
        else if (game.FindPickup() is { } pickup)
            game.Play(Move.Collect(pickup));
        else if (!Level.EntityExists(static entity => entity.Type == EntityTypes.ENEMY && !entity.IsDead && entity.IsHostileEntity()))
            Think();
    }

    private void Think()
    {
        var tries =
            from observer in Level.FindEntities(static entity => entity.IsEntityOf(VanillaEffectID.izObserver) && !IZObserver.IsPass(entity))
            from slot in Enumerable.Range(0, Level.GetSeedSlotCount())
            from count in Enumerable.Range(1, MOST_AT_ONCE)
            let cost = Level.GetSeedPackAt(slot)?.GetCost() * count
            where cost <= Level.Energy
            orderby observer.GetLane(), cost
            select (Lane: observer.GetLane(), Slot: slot, Count: count);
        foreach (var (lane, slot, count) in tries)
        {
            var column = Enumerable.Range(0, Level.GetMaxColumnCount())
                .FirstOrDefault(column => Level.GetGrid(column, lane)!.CanPlaceBlueprint(Level.GetSeedPackAt(slot)!.GetDefinitionID(), out _), -1);
            if (column < 0 || !GetsThrough(lane, slot, column, count))
                continue;
            for (var i = 0; i < count; i++)
                plan.Enqueue(Move.Plant(slot, column, lane));
            return;
        }
    }

    private bool GetsThrough(int lane, int slot, int column, int count)
    {
        var thought = game.SaveAndRestore();
        for (var tick = 0; tick < MOST_SECONDS * Level.TPS; tick++)
        {
            if (tick % TICKS_PER_THOUGHT == 0 && tick < count * TICKS_PER_THOUGHT)
                thought.Play(Move.Plant(slot, column, lane));
            thought.Tick();
            if (thought.Level.EntityExists(entity => entity.IsEntityOf(VanillaEffectID.izObserver) && entity.GetLane() == lane && IZObserver.IsPass(entity)))
                return true;
            if (tick > count * TICKS_PER_THOUGHT && !thought.Level.EntityExists(static entity => entity.Type == EntityTypes.ENEMY && !entity.IsDead))
                return false;
        }
        return false;
    }
}
