/*
 * Lets GJK test a capsule: the farther end of the segment is chosen first, then pushed outwards by
 * the radius.
 */
namespace Lumo.Foundation.Geometry;

/// <summary>All points no farther from a segment than the radius.</summary>
public struct Capsule(Vector3 point0, Vector3 point1, float radius) : IConvexShape
{
    public Vector3 point0 = point0;
    public Vector3 point1 = point1;
    public float radius = radius;

    public readonly Vector3 GetCenter() => (point0 + point1) * 0.5f;

    public readonly Vector3 GetFarthestPointInDirection(Vector3 direction)
    {
        // So short a direction has no reliable unit vector, so an end of the segment stands in,
        // without the radius.
        if (direction.SqrMagnitude <= float.Epsilon)
            return point0;
        var end = Vector3.Dot(direction, point1 - point0) > 0 ? point1 : point0;
        return end + direction.Normalized * radius;
    }
}
