/*
 * Runs every search through the same steps: DetectColliders asks the level for what overlaps the
 * box, then ValidateCollider sorts out the rest. Detect stops at the first match, while
 * DetectMultiple gathers all of them and is the base for the entity and best-key searches. Working
 * lists are rented from a pool and go back when the method ends, so they must not be kept. Methods
 * that fill a caller's collection add to it and do not clear it.
 */
namespace Lumo.Vanilla.Detections;

public abstract partial class Detector
{
    /// <summary>Adds whatever touches the box and fits by type and side, before any further question.</summary>
    public void DetectColliders(DetectionParams param, List<IEntityCollider> results)
    {
        var bounds = GetDetectionBounds(param.entity);
        // A mask of 0 shuts out a whole side; with FactionTarget.Any both sides keep the full
        // mask.
        var hostileMask = factionTarget == FactionTarget.Friendly ? 0 : mask;
        var friendlyMask = factionTarget == FactionTarget.Hostile ? 0 : mask;
        var overlap = new OverlapParams(param.faction, hostileMask, friendlyMask, includeOverlapDisabled);
        // The level takes the full size here, not the half sizes that the Bounds constructor
        // takes.
        param.entity.Level.OverlapBoxNonAlloc(bounds.Center, bounds.Size, overlap, results);
    }

    /// <summary>The first that is found.</summary>
    public IEntityCollider? Detect(DetectionParams param)
    {
        using var lease = ListPool<IEntityCollider>.Rent(out var candidates);
        DetectColliders(param, candidates);
        foreach (var collider in candidates)
        {
            if (ValidateCollider(param, collider))
                return collider;
        }

        return null;
    }

    /// <summary>
    /// Judges only the first match; with no match the comparison is null == true, which is false.
    /// </summary>
    public bool DetectExists(DetectionParams param) => Detect(param)?.Entity.Exists() == true;

    /// <summary>Adds all that are found.</summary>
    public void DetectMultiple(DetectionParams param, ICollection<IEntityCollider> results)
    {
        using var lease = ListPool<IEntityCollider>.Rent(out var candidates);
        DetectColliders(param, candidates);
        foreach (var collider in candidates)
        {
            if (ValidateCollider(param, collider))
                results.Add(collider);
        }
    }

    public void DetectMultiple(DetectionParams param, ArrayBuffer<IEntityCollider> results)
    {
        // The rented list leads to the other overload, which does the search; the matches are then
        // copied over.
        using var lease = ListPool<IEntityCollider>.Rent(out var found);
        DetectMultiple(param, found);
        foreach (var collider in found)
            results.Add(collider);
    }

    /// <summary>Adds each entity that is found, once.</summary>
    public void DetectEntities(DetectionParams param, ICollection<Entity> results)
    {
        // Duplicates are dropped within this search only; an entity that the caller's collection
        // already held is added again if that collection allows it.
        using var lease = ListPool<Entity>.Rent(out var entities);
        FindEntities(param, entities);
        foreach (var entity in entities)
            results.Add(entity);
    }

    public int DetectEntityCount(DetectionParams param)
    {
        using var lease = ListPool<Entity>.Rent(out var entities);
        FindEntities(param, entities);
        return entities.Count;
    }

    /// <summary>
    /// The sign turns one comparison into both searches: 1 looks for the largest key, -1 for the
    /// smallest.
    /// </summary>
    public IEntityCollider? DetectWithTheMost<T>(DetectionParams param, Func<IEntityCollider, T> keySelector) => Select(param, keySelector, 1);
    public IEntityCollider? DetectWithTheLeast<T>(DetectionParams param, Func<IEntityCollider, T> keySelector) => Select(param, keySelector, -1);
    public Entity? DetectEntityWithTheMost<T>(DetectionParams param, Func<Entity, T> keySelector) =>
        Select(param, collider => keySelector(collider.Entity), 1)?.Entity;
    public Entity? DetectEntityWithTheLeast<T>(DetectionParams param, Func<Entity, T> keySelector) =>
        Select(param, collider => keySelector(collider.Entity), -1)?.Entity;

    /// <summary>
    /// An entity may have several colliders in the box, so each is checked against the list; the
    /// order of first finding is kept.
    /// </summary>
    private void FindEntities(DetectionParams param, List<Entity> results)
    {
        using var lease = ListPool<IEntityCollider>.Rent(out var colliders);
        DetectMultiple(param, colliders);
        foreach (var collider in colliders)
        {
            if (!results.Contains(collider.Entity))
                results.Add(collider.Entity);
        }
    }

    /// <summary>
    /// With keys 3, 5, 5 and sign 1, the first 5 replaces 3 and the second 5 replaces the first,
    /// since only a strictly better best is kept. Returns null when nothing matches.
    /// </summary>
    private IEntityCollider? Select<T>(DetectionParams param, Func<IEntityCollider, T> keySelector, int sign)
    {
        using var lease = ListPool<IEntityCollider>.Rent(out var colliders);
        DetectMultiple(param, colliders);
        IEntityCollider? best = null;
        T? bestKey = default;
        foreach (var collider in colliders)
        {
            var key = keySelector(collider);
            // The null check lets the first collider in whatever its key; otherwise a first key of
            // -2 would lose to the default 0.
            if (best is not null && sign * Comparer<T>.Default.Compare(bestKey, key) > 0)
                continue;
            best = collider;
            bestKey = key;
        }

        return best;
    }
}
