/*
 * Tests boxes against circles, spheres, capsules, rounded boxes and cylinders. Most tests clamp a
 * point into the box and compare the remaining gap with the radius, squared in three dimensions to
 * spare the root. The capsule test first picks one point of its segment, and the cylinder test
 * reduces to a circle against a rectangle plus range checks.
 */
namespace Lumo.Foundation.Geometry;

// Boxes against round things.
public static partial class Geometry
{
    public static bool CollideBetweenRectangleAndCircle(Vector2 circleCenter, float circleRadius, Vector2 rectCenter, Vector2 rectScale)
    {
        var distance = circleCenter - rectCenter;
        var half = rectScale * 0.5f;
        // Clamping the offset to the half size gives the rectangle's nearest point. A circle at
        // (3,0) with radius 1 and a square of size 4 at zero leave a gap of 3 - 2 = 1, which
        // counts as a hit.
        return circleRadius >= (distance - Vector2.Min(Vector2.Max(distance, -half), half)).Magnitude;
    }

    public static bool CollideBetweenCubeAndSphere(in Bounds cube, Vector3 sphereCenter, float sphereRadius) =>
        (sphereCenter - ClosestPoint(cube, sphereCenter)).SqrMagnitude <= sphereRadius * sphereRadius;

    public static bool CollideBetweenCubeAndSphere(Vector3 sphereCenter, float sphereRadius, Vector3 cubeCenter, Vector3 cubeSize) =>
        CollideBetweenCubeAndSphere(Bounds.FromSize(cubeCenter, cubeSize), sphereCenter, sphereRadius);

    /// <summary>
    /// Touching counts. The distance is taken at the segment's entry point, so it can exceed the
    /// true one.
    /// </summary>
    public static bool CollideBetweenCubeAndCapsule(in Capsule capsule, in Bounds aabb) =>
        GetSegmentAABBSqrDistance(capsule.point0, capsule.point1, aabb) <= capsule.radius * capsule.radius;

    /// <summary>
    /// From the box to the point where the segment has entered it on every axis. That is not always the nearest point, but capsules have
    /// always been tested this way.
    /// </summary>
    public static float GetSegmentAABBSqrDistance(Vector3 start, Vector3 end, in Bounds box)
    {
        var direction = end - start;
        var (min, max) = (box.Min, box.Max);
        var t = 0f;
        EnterAxis(start.X, direction.X, min.X, max.X, ref t);
        EnterAxis(start.Y, direction.Y, min.Y, max.Y, ref t);
        EnterAxis(start.Z, direction.Z, min.Z, max.Z, ref t);
        // The latest entry over the axes decides. From x = -3 to 1 against a box from -1 to 1, t
        // is 2 / 4 = 0.5 and the gap zero. A t above 1 means the segment ends before entering, so
        // its end is measured.
        var point = start + direction * Math.Clamp(t, 0, 1);
        return (point - Clamp(point, min, max)).SqrMagnitude;
    }

    private static void EnterAxis(float start, float direction, float min, float max, ref float t)
    {
        // A segment that does not move on this axis cannot enter it; any gap there is still
        // measured by the final clamp.
        if (direction == 0)
            return;
        // Moving away from the box makes the quotient negative, and the maximum with t discards
        // it.
        if (start < min)
            t = MathF.Max(t, (min - start) / direction);
        else if (start > max)
            t = MathF.Max(t, (max - start) / direction);
    }

    public static bool CollideBetweenCubeAndRoundCube(in RoundCube roundCube, in Bounds cube)
    {
        var (center, size) = (roundCube.center, roundCube.size);
        var hasInside = size.X > 0 || size.Y > 0 || size.Z > 0;
        // The box's centre is drawn into the inner box, which the radius then rounds. With no
        // positive size only the centre is left, and the shape acts as a sphere.
        var point = hasInside ? Clamp(cube.Center, center - size * 0.5f, center + size * 0.5f) : center;
        return (ClosestPoint(cube, point) - point).SqrMagnitude <= roundCube.radius * roundCube.radius;
    }

    /// <summary>Touching fails along the cylinder and counts around it.</summary>
    public static bool CollideBetweenCubeAndCylinder(in Cylinder cylinder, in Bounds cube)
    {
        var (center, radius, half) = (cylinder.center, cylinder.radius, cylinder.length * 0.5f);
        var (c, size, min, max) = (cube.Center, cube.Size, cube.Min, cube.Max);
        // Besides the length, one range across the axis is checked strictly: y for Axis.X, x for
        // the others. Touching head-on along that one fails, while along the other it counts
        // through the circle test.
        return cylinder.axis switch
        {
            Axis.X => Overlap(center.Y - radius, center.Y + radius, min.Y, max.Y) &&
                Overlap(center.X - half, center.X + half, min.X, max.X) &&
                CollideBetweenRectangleAndCircle(new(center.Z, center.Y), radius, new(c.Z, c.Y), new(size.Z, size.Y)),
            Axis.Y => Overlap(center.Y - half, center.Y + half, min.Y, max.Y) &&
                Overlap(center.X - radius, center.X + radius, min.X, max.X) &&
                CollideBetweenRectangleAndCircle(center.XZ, radius, c.XZ, size.XZ),
            Axis.Z => Overlap(center.Z - half, center.Z + half, min.Z, max.Z) &&
                Overlap(center.X - radius, center.X + radius, min.X, max.X) &&
                CollideBetweenRectangleAndCircle(center.XY, radius, c.XY, size.XY),
            _ => false,
        };
    }
}
