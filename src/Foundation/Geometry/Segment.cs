/*
 * Offers a segment as a convex shape through its midpoint and its farthest end in a direction,
 * where a tie gives the end.
 */
namespace Lumo.Foundation.Geometry;

/// <summary>The straight line between two points.</summary>
public struct Segment(Vector3 start, Vector3 end) : IConvexShape
{
    public Vector3 start = start;
    public Vector3 end = end;

    public readonly Vector3 GetCenter() => (start + end) * 0.5f;

    public readonly Vector3 GetFarthestPointInDirection(Vector3 direction) =>
        Vector3.Dot(start, direction) > Vector3.Dot(end, direction) ? start : end;
}
