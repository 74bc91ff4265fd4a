namespace Lumo.Foundation.Geometry;

/// <summary>
/// Intersection tests. Whether touching counts, and the order of the arithmetic, are part of each: the outcome of battles hangs on them.
/// </summary>
public static partial class Geometry
{
    /// <summary>The ends may come in either order; touching counts.</summary>
    public static bool DoRangesIntersect(float start1, float end1, float start2, float end2) =>
        MathF.Max(start1, end1) >= MathF.Min(start2, end2) && MathF.Min(start1, end1) <= MathF.Max(start2, end2);

    public static float Cross(Vector2 vector1, Vector2 vector2) => vector1.X * vector2.Y - vector1.Y * vector2.X;

    /// <summary>Touching counts.</summary>
    public static bool OverlapOptimized(in Rect rect, in Rect target) =>
        !(rect.Y > target.Y + target.Height || rect.Y + rect.Height < target.Y ||
            rect.X + rect.Width < target.X || rect.X > target.X + target.Width);

    /// <summary>Touching counts.</summary>
    public static bool DoRectsOverlap(Vector2 rectCenter1, Vector2 rectSize1, Vector2 rectCenter2, Vector2 rectSize2)
    {
        var (half1, half2) = (rectSize1 * 0.5f, rectSize2 * 0.5f);
        return DoRangesIntersect(rectCenter1.X - half1.X, rectCenter1.X + half1.X, rectCenter2.X - half2.X, rectCenter2.X + half2.X) &&
            DoRangesIntersect(rectCenter1.Y - half1.Y, rectCenter1.Y + half1.Y, rectCenter2.Y - half2.Y, rectCenter2.Y + half2.Y);
    }

    /// <summary>The ground that a box covers; the rectangle's y is the world's z.</summary>
    public static Rect GetBottomRect(in Bounds bounds)
    {
        var (center, extents) = (bounds.Center, bounds.Extents);
        return new(center.X - extents.X, center.Z - extents.Z, extents.X * 2, extents.Z * 2);
    }

    /// <summary>Touching counts.</summary>
    public static bool IntersectsOptimized(in Bounds a, in Bounds b)
    {
        var (ac, ae, bc, be) = (a.Center, a.Extents, b.Center, b.Extents);
        return !(ac.X - ae.X > bc.X + be.X || ac.X + ae.X < bc.X - be.X ||
            ac.Y - ae.Y > bc.Y + be.Y || ac.Y + ae.Y < bc.Y - be.Y ||
            ac.Z - ae.Z > bc.Z + be.Z || ac.Z + ae.Z < bc.Z - be.Z);
    }

    /// <summary>The centre of the second box, drawn into the first.</summary>
    public static Vector3 ClosestPointAABBToAABB(in Bounds a, in Bounds b) => ClosestPoint(a, b.Center);

    private static Vector3 ClosestPoint(in Bounds box, Vector3 point) => Clamp(point, box.Min, box.Max);

    private static Vector3 Clamp(Vector3 point, Vector3 min, Vector3 max) => Vector3.Min(Vector3.Max(point, min), max);

    // Touching fails.
    private static bool Overlap(float min1, float max1, float min2, float max2) => min1 < max2 && min2 < max1;
}
