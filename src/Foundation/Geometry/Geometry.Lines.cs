namespace Lumo.Foundation.Geometry;

// Segments and rays in the plane. Where there is no intersection, the point is zero.
public static partial class Geometry
{
    public static bool DoLinesIntersect(Vector2 lineA1, Vector2 lineA2, Vector2 lineB1, Vector2 lineB2) =>
        DoLinesIntersect(lineA1, lineA2, lineB1, lineB2, out _);

    /// <summary>Two segments by signed areas; touching ends and segments on one line do not intersect.</summary>
    public static bool DoLinesIntersect(Vector2 lineA1, Vector2 lineA2, Vector2 lineB1, Vector2 lineB2, out Vector2 intersection)
    {
        intersection = Vector2.Zero;
        var abc = Cross(lineA1 - lineB1, lineA2 - lineB1);
        var abd = Cross(lineA1 - lineB2, lineA2 - lineB2);
        if (abc * abd >= 0)
            return false;
        var cda = Cross(lineB1 - lineA1, lineB2 - lineA1);
        var cdb = cda + abc - abd;
        if (cda * cdb >= 0)
            return false;
        intersection = lineA1 + cda / (abd - abc) * (lineA2 - lineA1);
        return true;
    }

    /// <summary>Two segments by their line equations; touching ends and parallel segments do not intersect.</summary>
    public static bool DoLinesIntersectNormal(Vector2 lineA1, Vector2 lineA2, Vector2 lineB1, Vector2 lineB2, out Vector2 intersection)
    {
        intersection = Vector2.Zero;
        var (a1, b1) = (lineA2.Y - lineA1.Y, lineA1.X - lineA2.X);
        var (a2, b2) = (lineB2.Y - lineB1.Y, lineB1.X - lineB2.X);
        var denominator = a1 * b2 - b1 * a2;
        if (denominator == 0)
            return false;
        var c2 = a2 * lineB1.X + b2 * lineB1.Y;
        var sideA1 = a2 * lineA1.X + b2 * lineA1.Y - c2;
        var sideA2 = a2 * lineA2.X + b2 * lineA2.Y - c2;
        if (sideA1 * sideA2 >= 0)
            return false;
        var c1 = a1 * lineA1.X + b1 * lineA1.Y;
        if ((a1 * lineB1.X + b1 * lineB1.Y - c1) * (a1 * lineB2.X + b1 * lineB2.Y - c1) >= 0)
            return false;
        var t = sideA1 / denominator;
        intersection = new(lineA1.X + b1 * t, lineA1.Y - a1 * t);
        return true;
    }

    /// <summary>A segment against a ray; the segment's ends count, a ray along it or from it away does not.</summary>
    public static bool DoLineAndRayIntersect(Vector2 line1, Vector2 line2, Vector2 point, Vector2 dir, out Vector2 intersection)
    {
        intersection = Vector2.Zero;
        if (Cross(line1 - point, dir) * Cross(line2 - point, dir) > 0)
            return false;
        var segment = line2 - line1;
        var distance = Cross(line1 - point, segment) / Cross(dir, segment);
        if (!(distance > 0) || !float.IsFinite(distance))
            return false;
        intersection = point + dir * distance;
        return true;
    }

    /// <summary>The first edge that the ray meets, from the left one clockwise: not always the nearest.</summary>
    public static bool DoRectAndRayIntersect(in Rect rect, Vector2 point, Vector2 dir, out Vector2 intersection)
    {
        var (leftLow, leftHigh) = (new Vector2(rect.X, rect.Y), new Vector2(rect.X, rect.YMax));
        var (rightLow, rightHigh) = (new Vector2(rect.XMax, rect.Y), new Vector2(rect.XMax, rect.YMax));
        return DoLineAndRayIntersect(leftLow, leftHigh, point, dir, out intersection) ||
            DoLineAndRayIntersect(leftHigh, rightHigh, point, dir, out intersection) ||
            DoLineAndRayIntersect(rightHigh, rightLow, point, dir, out intersection) ||
            DoLineAndRayIntersect(rightLow, leftLow, point, dir, out intersection);
    }
}
