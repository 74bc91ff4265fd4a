namespace Lumo.Foundation.Geometry;

/// <summary>A convex shape as <see cref="GJK"/> sees it.</summary>
public interface IConvexShape
{
    /// <summary>The point of the shape that lies farthest in that direction.</summary>
    Vector3 GetFarthestPointInDirection(Vector3 direction);
    Vector3 GetCenter();
}
