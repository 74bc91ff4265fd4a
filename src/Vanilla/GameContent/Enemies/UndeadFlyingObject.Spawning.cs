namespace Lumo.Vanilla.GameContent.Enemies;

public partial class UndeadFlyingObject
{
    public static Entity? SpawnAtGrid(LawnGrid grid, int variant)
    {
        var position = grid.GetEntityPosition() + new Vector3(0, START_HEIGHT, 0);
        if (grid.Level.Spawn(id, position, null) is not { } ufo)
            return null;
        SetUp(ufo, variant, grid.Column, grid.Lane);
        return ufo;
    }

    /// <summary>Adds the kinds that may come by chance now.</summary>
    public static void FillUFOVariantRandomPool(LevelEngine level, int faction, List<int> results)
    {
        foreach (var behaviour in behaviours.Values)
        {
            if (behaviour.CanSpawn(level, faction))
                results.Add(behaviour.Type);
        }
    }

    public static void FillUFOPossibleSpawnGrids(LevelEngine level, int variant, int faction, List<LawnGrid> results) =>
        behaviours.GetValueOrDefault(variant)?.GetPossibleSpawnGrids(level, faction, results);

    /// <summary>The cells that no other one is heading for. If all are taken, they share.</summary>
    public static IReadOnlyCollection<LawnGrid> FilterConflictSpawnGrids(LevelEngine level, IReadOnlyCollection<LawnGrid> candidates)
    {
        var taken = level.FindEntities(IsUFO).Select(ufo => level.GetGrid(GetTargetGridX(ufo), GetTargetGridY(ufo))).ToHashSet();
        var free = candidates.Where(grid => !taken.Contains(grid)).ToArray();
        return free.Length > 0 ? free : candidates;
    }

    /// <summary>One free cell of those where this kind may come, or null.</summary>
    public static LawnGrid? PickSpawnGrid(LevelEngine level, int variant, int faction, RandomGenerator rng)
    {
        using var lease = ListPool<LawnGrid>.Rent(out var candidates);
        FillUFOPossibleSpawnGrids(level, variant, faction, candidates);
        return candidates.Count > 0 ? FilterConflictSpawnGrids(level, candidates).Random(rng) : null;
    }

    internal static void SetUp(Entity ufo, int variant, int column, int lane)
    {
        ufo.SetVariant(variant);
        SetTargetGridX(ufo, column);
        SetTargetGridY(ufo, lane);
    }
}
