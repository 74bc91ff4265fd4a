namespace Lumo.Foundation.Geometry;

// Boxes against segments and rays, and moving boxes.
public static partial class Geometry
{
    public static bool CollideBetweenCubeAndLine(Vector3 a, Vector3 b, in Bounds cube) => CollideBetweenCubeAndLine(a, b, cube, out _, out _);

    /// <summary>The times are parts of the way from start to end, between which the segment is inside.</summary>
    public static bool CollideBetweenCubeAndLine(Vector3 start, Vector3 end, in Bounds cube, out float tMin, out float tMax)
    {
        tMin = 0;
        tMax = 1;
        var direction = end - start;
        var (min, max) = (cube.Min, cube.Max);
        return ClipAxis(start.X, direction.X, min.X, max.X, ref tMin, ref tMax) &&
            ClipAxis(start.Y, direction.Y, min.Y, max.Y, ref tMin, ref tMax) &&
            ClipAxis(start.Z, direction.Z, min.Z, max.Z, ref tMin, ref tMax) &&
            tMax >= tMin;
    }

    public static bool RayIntersectsBox(Vector3 rayOrigin, Vector3 rayDirection, in Bounds box, out float hitDistance, out Vector3 hitPoint) =>
        RayIntersectsBox(rayOrigin, rayDirection, box.Min, box.Max, out hitDistance, out hitPoint);

    /// <summary>A ray that starts inside hits at once. The distance counts in lengths of the direction.</summary>
    public static bool RayIntersectsBox(
        Vector3 rayOrigin, Vector3 rayDirection, Vector3 boxMin, Vector3 boxMax, out float hitDistance, out Vector3 hitPoint)
    {
        hitDistance = 0;
        hitPoint = Vector3.Zero;
        var (tMin, tMax) = (float.MinValue, float.MaxValue);
        for (var axis = 0; axis < 3; axis++)
        {
            if (!ClipAxis(rayOrigin[axis], rayDirection[axis], boxMin[axis], boxMax[axis], ref tMin, ref tMax) || tMin > tMax || tMax < 0)
                return false;
        }
        hitDistance = MathF.Max(0, tMin);
        hitPoint = rayOrigin + rayDirection * hitDistance;
        return true;
    }

    // False when the line runs beside the range.
    private static bool ClipAxis(float start, float direction, float min, float max, ref float tMin, ref float tMax)
    {
        if (direction == 0)
            return start >= min && start <= max;
        var t1 = (min - start) / direction;
        var t2 = (max - start) / direction;
        tMin = MathF.Max(tMin, MathF.Min(t1, t2));
        tMax = MathF.Min(tMax, MathF.Max(t1, t2));
        return true;
    }

    /// <summary>
    /// When a box that moves by one step meets a still one, as a part of the step: negative when they overlap from the start, negative
    /// infinity when it does not move at all. Boxes that only touch do not meet.
    /// </summary>
    public static bool CalculateAABBCollisionTime(
        Vector3 startCenter, Vector3 endCenter, Vector3 size, in Bounds target, out float collisionTime)
    {
        collisionTime = 0;
        var movement = endCenter - startCenter;
        var (min0, max0) = (startCenter - size * 0.5f, startCenter + size * 0.5f);
        var (min, max) = (target.Min, target.Max);
        var (enter, exit) = (float.NegativeInfinity, float.PositiveInfinity);
        if (!MeetAxis(min0.X, max0.X, movement.X, min.X, max.X, ref enter, ref exit) ||
            !MeetAxis(min0.Y, max0.Y, movement.Y, min.Y, max.Y, ref enter, ref exit) ||
            !MeetAxis(min0.Z, max0.Z, movement.Z, min.Z, max.Z, ref enter, ref exit) ||
            enter > 1 || exit < 0 || exit < enter)
            return false;
        collisionTime = enter;
        return true;
    }

    private static bool MeetAxis(float min0, float max0, float movement, float min, float max, ref float enter, ref float exit)
    {
        if (movement == 0)
            return min0 < max && max0 > min;
        var timeA = (max - min0) / movement;
        var timeB = (min - max0) / movement;
        enter = MathF.Max(enter, movement < 0 ? timeA : timeB);
        exit = MathF.Min(exit, movement < 0 ? timeB : timeA);
        return true;
    }

    /// <summary>
    /// Whether two boxes of full sizes <paramref name="Ea"/> and <paramref name="Eb"/> meet while they move from their previous centres
    /// to <paramref name="A1"/> and <paramref name="B1"/>. Boxes that overlap from the start meet at time 0.
    /// </summary>
    public static bool AABBSweep(
        Vector3 Ea, Vector3 Eb, Vector3 A1, Vector3 B1, Vector3 prevA, Vector3 prevB, out float firstTime, out float lastTime)
    {
        firstTime = lastTime = 0;
        var (a, b) = (Bounds.FromSize(prevA, Ea), Bounds.FromSize(prevB, Eb));
        if (IntersectsOptimized(a, b))
            return true;
        var movement = (B1 - prevB) - (A1 - prevA);
        var (aMin, aMax, bMin, bMax) = (a.Min, a.Max, b.Min, b.Max);
        lastTime = float.PositiveInfinity;
        var meets = true;
        for (var axis = 0; axis < 3; axis++)
        {
            meets &= SweepAxis(aMin[axis], aMax[axis], bMin[axis], bMax[axis], movement[axis], out var first, out var last);
            firstTime = MathF.Max(firstTime, first);
            lastTime = MathF.Min(lastTime, last);
        }
        return meets && firstTime <= 1 && lastTime >= firstTime;
    }

    // False when the gap on this axis never closes.
    private static bool SweepAxis(float aMin, float aMax, float bMin, float bMax, float v, out float first, out float last)
    {
        (first, last) = (0, 1);
        if (bMax > aMin && v < 0)
            last = (aMin - bMax) / v;
        else if (aMax > bMin && v > 0)
            last = (aMax - bMin) / v;
        if (aMax < bMin)
        {
            if (v >= 0)
                return false;
            first = (aMax - bMin) / v;
        }
        else if (bMax < aMin)
        {
            if (v <= 0)
                return false;
            first = (aMin - bMax) / v;
        }
        return true;
    }
}
