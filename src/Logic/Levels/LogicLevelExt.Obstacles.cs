/*
 * Picks cells for obstacles in two steps: FindAllObstacleSpawnGrids sorts the cells into free and
 * plant-only ones, then FindObstacleSpawnGrids draws from them by weight. Cells that hold anything
 * else on the given layers are left out.
 */
namespace Lumo.Logic.Levels;

// Where obstacles may rise out of the lawn: on free cells first, then on cells that hold contraptions only.
public static partial class LogicLevelExt
{
    public static LawnGrid[] FindObstacleSpawnGrids(
        this LevelEngine level,
        NamespaceID[]? layersToTake,
        RandomGenerator? rng,
        int count,
        int firstColumn,
        Func<LawnGrid, float>? weightGetter)
    {
        // Without a generator, a weight function or a positive count, there is nothing to draw,
        // and the result is empty.
        if (rng is null || weightGetter is null || count < 1)
            return [];

        var possible = new HashSet<LawnGrid>();
        var preferred = new HashSet<LawnGrid>();
        level.FindAllObstacleSpawnGrids(layersToTake, firstColumn, possible, preferred);
        // Free cells are used up first. With count 5, 3 free and 4 plant cells, it takes 3 and 2;
        // with 8 free cells, 5 and 0. Too few cells give a shorter array.
        var preferredCount = Math.Min(preferred.Count, count);
        var possibleCount = Math.Min(possible.Count, count - preferredCount);
        return
        [
            .. preferred.WeightedRandomTake(preferred.Select(weightGetter), preferredCount, rng),
            .. possible.WeightedRandomTake(possible.Select(weightGetter), possibleCount, rng),
        ];
    }

    public static void FindAllObstacleSpawnGrids(
        this LevelEngine level, NamespaceID[]? layersToTake, int firstColumn, HashSet<LawnGrid> possible, HashSet<LawnGrid> preferred)
    {
        for (var column = firstColumn; column < level.GetMaxColumnCount(); column++)
        {
            for (var lane = 0; lane < level.GetMaxLaneCount(); lane++)
            {
                if (level.GetGrid(column, lane) is not { } grid)
                    continue;
                // An empty cell passes both tests, so the preferred test must come first to keep
                // the two sets apart.
                if (grid.IsPreferredGridForObstacleSpawn(layersToTake))
                    preferred.Add(grid);
                else if (grid.IsPossibleGridForObstacleSpawn(layersToTake))
                    possible.Add(grid);
            }
        }
    }

    public static bool IsPossibleGridForObstacleSpawn(this LawnGrid grid, NamespaceID[]? layersToTake) =>
        grid.EntitiesOnLayers(layersToTake).All(static entity => entity.Type == EntityTypes.PLANT);

    public static bool IsPreferredGridForObstacleSpawn(this LawnGrid grid, NamespaceID[]? layersToTake) =>
        !grid.EntitiesOnLayers(layersToTake).Any();

    /// <summary>
    /// Null layers yield no entities, which makes each existing cell count as free.
    /// </summary>
    private static IEnumerable<Entity> EntitiesOnLayers(this LawnGrid grid, NamespaceID[]? layers) =>
        (layers ?? []).SelectMany(grid.GetLayerEntities);
}
