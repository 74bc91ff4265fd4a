/*
 * Lets GJK test a box, answering its two queries, centre and farthest corner, from the stored
 * bounds.
 */
namespace Lumo.Foundation.Geometry;

/// <summary>A box along the axes.</summary>
public struct AABBCube(Bounds bounds) : IConvexShape
{
    public Bounds bounds = bounds;

    public readonly Vector3 GetCenter() => bounds.Center;

    public readonly Vector3 GetFarthestPointInDirection(Vector3 direction)
    {
        var (min, max) = (bounds.Min, bounds.Max);
        // A zero component takes the minimum side, which is then as far as the maximum.
        return new(direction.X > 0 ? max.X : min.X, direction.Y > 0 ? max.Y : min.Y, direction.Z > 0 ? max.Z : min.Z);
    }
}
