/*
 * Finds the colliders that touch a box, a sphere or a capsule. Each shape has a method that fills
 * the caller's list and one that returns a new array through Collect. They all end in Overlap,
 * which lets the physics space narrow the hits by shape and layer and then checks type and
 * faction. The queries share overlapBuffer, so its length limits the hits of one query, and no
 * query may start while another still reads it.
 */
namespace Lumo.Collision;

public sealed partial class KorvexCollisionSystem
{
    public IEntityCollider[] OverlapBox(Vector3 center, Vector3 size, OverlapParams filter) =>
        Collect(results => OverlapBoxNonAlloc(center, size, filter, results));
    public void OverlapBoxNonAlloc(Vector3 center, Vector3 size, OverlapParams filter, List<IEntityCollider> results) =>
        Overlap(Bounds.FromSize(center, size), static (box, bounds) => Geometry.IntersectsOptimized(box, bounds), filter, results);

    public IEntityCollider[] OverlapSphere(Vector3 center, float radius, OverlapParams filter) =>
        Collect(results => OverlapSphereNonAlloc(center, radius, filter, results));
    public void OverlapSphereNonAlloc(Vector3 center, float radius, OverlapParams filter, List<IEntityCollider> results) =>
        Overlap((center, radius), static (sphere, bounds) => Geometry.CollideBetweenCubeAndSphere(bounds, sphere.center, sphere.radius), filter, results);

    public IEntityCollider[] OverlapCapsule(Vector3 point0, Vector3 point1, float radius, OverlapParams filter) =>
        Collect(results => OverlapCapsuleNonAlloc(point0, point1, radius, filter, results));
    public void OverlapCapsuleNonAlloc(Vector3 point0, Vector3 point1, float radius, OverlapParams filter, List<IEntityCollider> results) =>
        Overlap(new Capsule(point0, point1, radius), static (capsule, bounds) => Geometry.CollideBetweenCubeAndCapsule(capsule, bounds), filter, results);

    /// <summary>
    /// The shape is handed to touches as an argument, so the lambdas capture nothing.
    /// </summary>
    private void Overlap<T>(T shape, Func<T, Bounds, bool> touches, OverlapParams filter, List<IEntityCollider> results)
    {
        // Both masks are joined for the search, so hits may still be on the wrong side until
        // IsWanted has looked at them.
        var layers = KorvexCollisionHelper.ToObjectLayerMask(filter.hostileMask | filter.friendlyMask);
        var count = Space.Overlap(shape, touches, layers, overlapBuffer);
        for (var i = 0; i < count; i++)
        {
            // The list is not cleared first; several queries may fill the same one without listing
            // a collider twice.
            if (overlapBuffer[i].Object.Get<KorvexEntityCollider>() is { } collider && IsWanted(collider.Entity, filter) && !results.Contains(collider))
                results.Add(collider);
        }
    }

    /// <summary>
    /// Type and side must fit together: an entity whose type is only in hostileMask is left out
    /// when it is friendly to the faction.
    /// </summary>
    private static bool IsWanted(Entity entity, OverlapParams filter) =>
        (EntityCollisionHelper.CanCollide(filter.hostileMask, entity) && entity.IsHostile(filter.faction))
        || (EntityCollisionHelper.CanCollide(filter.friendlyMask, entity) && entity.IsFriendly(filter.faction));

    private static IEntityCollider[] Collect(Action<List<IEntityCollider>> overlap)
    {
        var results = new List<IEntityCollider>();
        overlap(results);
        return [.. results];
    }
}
