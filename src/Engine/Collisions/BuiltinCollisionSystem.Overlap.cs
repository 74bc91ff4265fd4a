/*
 * Answers which colliders meet a box, sphere or capsule. Each public query wraps its measures in a
 * shape struct and hands it to Overlap, which searches the trees by the shape's bottom rectangle,
 * lets OverlapFilter test the rest and sorts the finds by entity. They all share overlapBuffer, so
 * a found list holds only until the next query and is copied out at once. With both masks zero no
 * tree is searched and nothing is found.
 */
namespace Lumo.Engine.Collisions;

public sealed partial class BuiltinCollisionSystem
{
    private readonly List<BuiltinCollisionCollider> overlapBuffer = [];

    public IEntityCollider[] OverlapBox(Vector3 center, Vector3 size, OverlapParams filter) =>
        [.. Overlap(new OverlapBoxShape(center, size), filter)];

    public void OverlapBoxNonAlloc(Vector3 center, Vector3 size, OverlapParams filter, List<IEntityCollider> results) =>
        Append(Overlap(new OverlapBoxShape(center, size), filter), results);

    public IEntityCollider[] OverlapSphere(Vector3 center, float radius, OverlapParams filter) =>
        [.. Overlap(new OverlapSphereShape(center, radius), filter)];

    public void OverlapSphereNonAlloc(Vector3 center, float radius, OverlapParams filter, List<IEntityCollider> results) =>
        Append(Overlap(new OverlapSphereShape(center, radius), filter), results);

    public IEntityCollider[] OverlapCapsule(Vector3 point0, Vector3 point1, float radius, OverlapParams filter) =>
        [.. Overlap(new OverlapCapsuleShape(point0, point1, radius), filter)];

    public void OverlapCapsuleNonAlloc(
        Vector3 point0, Vector3 point1, float radius, OverlapParams filter, List<IEntityCollider> results) =>
        Append(Overlap(new OverlapCapsuleShape(point0, point1, radius), filter), results);

    // Nothing that runs inside a query can start another one, so one buffer serves them all.
    private List<BuiltinCollisionCollider> Overlap<TShape>(TShape shape, OverlapParams filter) where TShape : struct, IOverlapShape
    {
        overlapBuffer.Clear();
        var accepts = new OverlapFilter<TShape>(shape, filter);
        FindCollidersRange(filter.hostileMask, filter.friendlyMask, filter.faction, shape.GetBottomRect(), overlapBuffer, accepts);
        SortByEntity(overlapBuffer);
        return overlapBuffer;
    }

    /// <summary>
    /// The finds are added behind what the list already holds, so a caller that reuses a list has
    /// to clear it first.
    /// </summary>
    private static void Append(List<BuiltinCollisionCollider> found, List<IEntityCollider> results)
    {
        foreach (var collider in found)
            results.Add(collider);
    }

    private readonly struct OverlapFilter<TShape>(TShape shape, OverlapParams filter) : IQuadTreeFilter<BuiltinCollisionCollider>
        where TShape : struct, IOverlapShape
    {
        /// <summary>
        /// includeIgnored lifts only the entity's DETECTION_NO_OVERLAP flag; the collider's own
        /// Ignored switch is not read here. The shape is still tested against the full box, since
        /// the search rectangle knows no height.
        /// </summary>
        public bool Accepts(BuiltinCollisionCollider target) =>
            (filter.includeIgnored || !IsOverlapDisabled(target.Entity))
            && EntityCollisionHelper.CanCollideFaction(filter.hostileMask, filter.friendlyMask, filter.faction, target.Entity)
            && shape.Meets(target.GetBoundingBox());

        private static bool IsOverlapDisabled(Entity entity) =>
            (entity.Cache.CollisionDetection & EntityCollisionHelper.DETECTION_NO_OVERLAP) != 0;
    }
}
