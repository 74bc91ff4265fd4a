/*
 * Gives the box, sphere and capsule of overlap queries two tests: a rectangle on the ground for a
 * coarse search, and Meets for the exact shape, height included. The rectangle's Y is the world's
 * Z.
 */
namespace Lumo.Engine.Collisions;

internal readonly struct OverlapBoxShape(Vector3 center, Vector3 size) : IOverlapShape
{
    private readonly Bounds bounds = new(center, size * 0.5f);

    public Rect GetBottomRect() => Geometry.GetBottomRect(bounds);
    public bool Meets(in Bounds box) => Geometry.IntersectsOptimized(bounds, box);
}

internal readonly struct OverlapSphereShape(Vector3 center, float radius) : IOverlapShape
{
    public Rect GetBottomRect() => new(center.X - radius, center.Z - radius, radius * 2, radius * 2);
    public bool Meets(in Bounds box) => Geometry.CollideBetweenCubeAndSphere(box, center, radius);
}

internal readonly struct OverlapCapsuleShape(Vector3 point0, Vector3 point1, float radius) : IOverlapShape
{
    private readonly Capsule capsule = new(point0, point1, radius);

    public Rect GetBottomRect()
    {
        // The ends may come in either order. With X at 6 and 2 and a radius of 1, the rectangle
        // runs from 1 to 7.
        var min = Vector3.Min(point0, point1);
        var max = Vector3.Max(point0, point1);
        return new Rect(min.X - radius, min.Z - radius, max.X - min.X + radius * 2, max.Z - min.Z + radius * 2);
    }

    public bool Meets(in Bounds box) => Geometry.CollideBetweenCubeAndCapsule(capsule, box);
}
