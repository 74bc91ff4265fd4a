/*
 * Keeps the cells and layers that an entity occupies in step with where it stands, and moves it
 * between cells. UpdateTakenGrids compares a list of wanted cell and layer pairs with the list of
 * held ones, then takes and releases the difference. The conflict methods kill whatever else holds
 * the same layers in a cell. StartChangingGrid leaves the movement to a ChangeGridBuff, while
 * GetChaseTargetGrid and GetEvadeTargetGrid share one search that picks a neighbouring cell.
 */
namespace Lumo.Vanilla.Entities;

// Which cells an entity stands on, and what happens to those that stand there already.
public static partial class VanillaEntityExt
{
    /// <summary>
    /// The bound is inclusive: at a relative height of 64 an entity still takes cells. Above it the
    /// list of wanted cells comes out empty, so UpdateTakenGrids releases what was held.
    /// </summary>
    private const float HIGHEST_TAKEN_GRID = 64;
    private const float CHANGE_GRID_SPEED = 0.5f;
    // Up, down, right, left: the order decides ties.
    private static readonly Vector2Int[] neighbours = [new(0, -1), new(0, 1), new(1, 0), new(-1, 0)];

    /// <summary>
    /// A running change is redirected, since the buff that is there already gets used again.
    /// Targets off the board are clamped to its edge: with 9 columns, column 12 becomes 8. Rivals
    /// in the target cell die at once, when the move starts and not when it ends.
    /// </summary>
    public static void StartChangingGrid(this Entity entity, int column, int lane)
    {
        var level = entity.Level;
        var buff = entity.GetFirstBuff<ChangeGridBuff>() ?? entity.AddBuff<ChangeGridBuff>();
        column = Math.Clamp(column, 0, level.GetMaxColumnCount() - 1);
        lane = Math.Clamp(lane, 0, level.GetMaxLaneCount() - 1);
        ChangeGridBuff.Start(buff, column, lane, CHANGE_GRID_SPEED);
        if (level.GetGrid(column, lane) is { } grid && entity.GetGridLayersToTake() is { } layers)
            entity.DestroyConflictGridEntities(grid, layers);
    }

    public static void StopChangingGrid(this Entity entity)
    {
        if (entity.GetFirstBuff<ChangeGridBuff>() is { } buff)
            ChangeGridBuff.Stop(buff);
    }

    public static void DestroyConflictGridEntities(this Entity entity, LawnGrid grid, NamespaceID[] layers)
    {
        // One entity can hold several of the layers, so Distinct keeps it from dying twice. The
        // array is complete before the first death, which keeps the loop independent of changes to
        // the cell's layers.
        var conflicts = layers.SelectMany(grid.GetLayerEntities).Where(other => other != entity).Distinct().ToArray();
        foreach (var conflict in conflicts)
            conflict.Die(entity);
    }

    public static void DestroyConflictGridEntities(this Entity entity)
    {
        // The entity's own cells are brought up to date before others are killed over them.
        entity.UpdateTakenGrids();
        if (entity.GetGridLayersToTake() is not { } layers)
            return;
        foreach (var grid in entity.GetGridsToTake().OfType<LawnGrid>().ToArray())
            entity.DestroyConflictGridEntities(grid, layers);
    }

    public static void DestroyConflictGridEntitiesOnLand(this Entity entity) =>
        entity.AddBuff(VanillaBuffID.Entity.destroyConflictGridEntitiesOnLand);

    public static bool CanTakeGrid(this Entity entity, LawnGrid? grid) =>
        grid is not null && entity.ExistsAndAlive() && entity.GetRelativeY() <= HIGHEST_TAKEN_GRID;

    /// <summary>Takes the cells that the entity stands on by now, and leaves the others. Called each tick.</summary>
    public static void UpdateTakenGrids(this Entity entity)
    {
        // Both lists are rented and go back to the pool when the method ends, so neither may be
        // kept.
        using var targetsLease = ListPool<(LawnGrid Grid, NamespaceID Layer)>.Rent(out var targets);
        using var currentLease = ListPool<(LawnGrid Grid, NamespaceID Layer)>.Rent(out var current);
        entity.GetTargetGridLayersToTakeNonAlloc(targets);
        entity.GetCurrentGridLayersToTakeNonAlloc(current);
        // New pairs are taken before old ones are released, and pairs in both lists stay
        // untouched. Going from cell A to cell B with one layer, the entity takes B first and then
        // lets go of A.
        foreach (var pair in targets)
        {
            if (!current.Contains(pair))
                entity.TakeGrid(pair.Grid, pair.Layer);
        }

        foreach (var pair in current)
        {
            if (!targets.Contains(pair))
                entity.ReleaseGrid(pair.Grid, pair.Layer);
        }
    }

    /// <summary>
    /// Adds to the list without clearing it, so the caller has to pass an empty one. For a dead
    /// entity or one without layers nothing is added, which makes UpdateTakenGrids release
    /// everything held.
    /// </summary>
    public static void GetTargetGridLayersToTakeNonAlloc(this Entity entity, List<(LawnGrid Grid, NamespaceID Layer)> results)
    {
        if (!entity.ExistsAndAlive() || entity.GetGridLayersToTake() is not { Length: > 0 } layers)
            return;
        var (level, column, lane) = (entity.Level, entity.GetColumn(), entity.GetLane());
        entity.AddTargetLayers(level.GetGrid(column, lane), layers, results);
        // Extra cells are offsets from the entity's own cell. Where GetGrid finds no cell,
        // AddTargetLayers turns the null away.
        foreach (var offset in entity.Definition.GetExtraGrids() ?? [])
            entity.AddTargetLayers(level.GetGrid(column + offset.X, lane + offset.Y), layers, results);
    }

    private static void AddTargetLayers(
        this Entity entity, LawnGrid? grid, NamespaceID[] layers, List<(LawnGrid Grid, NamespaceID Layer)> results)
    {
        if (!entity.CanTakeGrid(grid))
            return;
        foreach (var layer in layers)
            results.Add((grid!, layer));
    }

    public static void GetCurrentGridLayersToTakeNonAlloc(this Entity entity, List<(LawnGrid Grid, NamespaceID Layer)> results)
    {
        using var gridsLease = ListPool<LawnGrid>.Rent(out var grids);
        using var layersLease = ListPool<NamespaceID>.Rent(out var layers);
        entity.GetTakenGridsNonAlloc(grids);
        foreach (var grid in grids)
        {
            // The layer list is shared by the cells of this loop; without clearing, the layers of
            // one cell would be reported for the next as well.
            layers.Clear();
            entity.GetTakingGridLayersNonAlloc(grid, layers);
            foreach (var layer in layers)
                results.Add((grid, layer));
        }
    }

    /// <summary>One step over the ground towards a cell; true when it has arrived.</summary>
    public static bool MoveOrthogonally(this Entity entity, int targetGridIndex, float speed)
    {
        // The target gets the entity's own height, so only the way over the ground counts and the
        // step never changes Y.
        var target = entity.Level.GetEntityGridPositionByIndex(targetGridIndex) with { Y = entity.Position.Y };
        var way = target - entity.Position;
        // The last step lands exactly on the target instead of passing it: with 3 left and a speed
        // of 5 the entity moves 3. This also catches a distance of zero before a direction is
        // needed.
        if (speed >= way.Magnitude)
        {
            entity.Position = target;
            return true;
        }

        entity.Position += way.Normalized * speed;
        return false;
    }

    /// <summary>The neighbouring cell that brings the entity closer to its target.</summary>
    public static LawnGrid? GetChaseTargetGrid(this Entity entity, Entity? target, Func<Entity, Vector2Int, bool>? validator = null) =>
        entity.GetNeighbourGrid(target, validator, 1);

    /// <summary>The neighbouring cell that brings the entity away from its target.</summary>
    public static LawnGrid? GetEvadeTargetGrid(this Entity entity, Entity? target, Func<Entity, Vector2Int, bool>? validator = null) =>
        entity.GetNeighbourGrid(target, validator, -1);

    /// <summary>
    /// Lanes come first and the horizontal distance only decides between equals. A sign of 1
    /// prefers the smallest distance, -1 the largest. The entity's own cell is not a candidate, so
    /// it is returned only if no neighbour passes the validator or the chosen position has no cell.
    /// </summary>
    private static LawnGrid? GetNeighbourGrid(this Entity entity, Entity? target, Func<Entity, Vector2Int, bool>? validator, int sign)
    {
        validator ??= static (self, position) => self.Level.ValidateGridOutOfBounds(position);
        var current = entity.GetGridPosition();
        var candidates = neighbours.Where(offset => validator(entity, current + offset)).ToArray();
        if (candidates.Length == 0)
            return entity.GetGrid();

        Vector2Int chosen;
        if (target.ExistsAndAlive())
        {
            // In lane 2 with the target in lane 4, lanes is -2. The offset to lane 3 scores 1 - 2
            // = -1, the one to lane 1 scores 3 - 2 = 1, and sideways scores 0. Chasing therefore
            // picks lane 3, and evading, with the signs turned, lane 1.
            var lanes = current.Y - target.GetLane();
            var x = entity.Position.X - target.Position.X;
            var width = entity.Level.GetGridWidth();
            chosen = candidates
                .OrderBy(offset => sign * (Math.Abs(lanes + offset.Y) - Math.Abs(lanes)))
                .ThenBy(offset => sign * (MathF.Abs(x + width * offset.X) - MathF.Abs(x)))
                .First();
        }
        else
        {
            // Without a living target the choice is random, drawn from the entity's own generator.
            chosen = candidates.Random(entity.RNG);
        }

        var position = current + chosen;
        return entity.Level.GetGrid(position.X, position.Y) ?? entity.GetGrid();
    }
}
