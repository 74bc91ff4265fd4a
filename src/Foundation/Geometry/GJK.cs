/*
 * Two convex shapes share a point exactly when the difference A minus B contains the origin, and
 * this code searches for it there. CheckCollision takes a point of the difference from Support,
 * adds it to the simplex, and lets HandleSimplex drop what is no longer needed and choose the next
 * direction. The helpers depend on the order of points: the newest goes last into a rebuilt
 * simplex and is read back as Newest(0).
 */
namespace Lumo.Foundation.Geometry;

/// <summary>
/// Tells whether two convex shapes overlap: it encloses the origin in points of their Minkowski difference (Gilbert, Johnson, Keerthi).
/// </summary>
public static class GJK
{
    public const int MAX_ITERATIONS = 32;

    public static bool CheckCollision<TA, TB>(in TA a, in TB b) where TA : IConvexShape where TB : IConvexShape
    {
        var direction = b.GetCenter() - a.GetCenter();
        // Coinciding centres give no direction, and any nonzero one will do to start.
        if (direction.SqrMagnitude < float.Epsilon)
            direction = Vector3.Right;
        var simplex = new Simplex(Support(a, b, direction));
        direction = -simplex[0];
        for (var i = 0; i < MAX_ITERATIONS; i++)
        {
            // The cross products in Line vanish when the origin lies on the line itself. With a =
            // (1,0,0) and b = (-1,0,0) the direction becomes zero, so the search turns to -a.
            if (direction.SqrMagnitude < float.Epsilon)
                direction = -simplex.Newest(0);
            var point = Support(a, b, direction);
            // If even the farthest point does not pass the origin, the difference ends before or
            // at it, and the shapes count as apart.
            if (Vector3.Dot(point, direction) <= float.Epsilon)
                return false;
            simplex.Add(point);
            if (HandleSimplex(ref simplex, ref direction))
                return true;
        }
        // A search still undecided after the last round counts as no overlap.
        return false;
    }

    /// <summary>
    /// For boxes spanning x 0 to 2 and 1 to 3, direction +x gives 2 - 1 = 1 and -x gives 0 - 3 =
    /// -3: the origin lies between.
    /// </summary>
    public static Vector3 Support<TA, TB>(in TA shapeA, in TB shapeB, Vector3 direction) where TA : IConvexShape where TB : IConvexShape =>
        shapeA.GetFarthestPointInDirection(direction) - shapeB.GetFarthestPointInDirection(-direction);

    /// <summary>Keeps the part of the simplex next to the origin and turns towards it; true when the origin is enclosed.</summary>
    public static bool HandleSimplex(ref Simplex simplex, ref Vector3 direction) => simplex.Count switch
    {
        2 => Line(ref simplex, ref direction),
        3 => Triangle(ref simplex, ref direction),
        4 => Tetrahedron(ref simplex, ref direction),
        _ => false,
    };

    public static bool Line(ref Simplex simplex, ref Vector3 direction)
    {
        var a = simplex.Newest(0);
        var (ab, ao) = (simplex.Newest(1) - a, -a);
        if (Vector3.Dot(ab, ao) > 0)
        {
            // This is perpendicular to the edge, on the origin's side: a = (1,1,0) and b =
            // (-1,1,0) give (0,-4,0).
            direction = Vector3.Cross(Vector3.Cross(ab, ao), ab);
        }
        else
        {
            simplex = new(a);
            direction = ao;
        }
        return false;
    }

    public static bool Triangle(ref Simplex simplex, ref Vector3 direction)
    {
        var (a, b, c) = (simplex.Newest(0), simplex.Newest(1), simplex.Newest(2));
        var (ab, ac, ao) = (b - a, c - a, -a);
        var abc = Vector3.Cross(ab, ac);
        // The cross product lies in the triangle's plane and points out across edge ac, away from
        // b.
        if (Vector3.Dot(Vector3.Cross(abc, ac), ao) > 0)
        {
            if (Vector3.Dot(ac, ao) > 0)
            {
                simplex = new(c, a);
                direction = Vector3.Cross(Vector3.Cross(ac, ao), ac);
                return false;
            }
            // The origin is beyond ac but not ahead of a along it, so Line decides between edge ab
            // and a alone.
            simplex = new(b, a);
            return Line(ref simplex, ref direction);
        }
        if (Vector3.Dot(Vector3.Cross(ab, abc), ao) > 0)
        {
            simplex = new(b, a);
            return Line(ref simplex, ref direction);
        }
        if (Vector3.Dot(abc, ao) > 0)
        {
            direction = abc;
        }
        else
        {
            // Swapping b and c flips the normal towards the origin. Tetrahedron needs this winding
            // for its face normals to point outwards.
            simplex = new(b, c, a);
            direction = -abc;
        }
        return false;
    }

    public static bool Tetrahedron(ref Simplex simplex, ref Vector3 direction)
    {
        var (a, b, c, d) = (simplex.Newest(0), simplex.Newest(1), simplex.Newest(2), simplex.Newest(3));
        var (ab, ac, ad, ao) = (b - a, c - a, d - a, -a);
        // The face opposite a needs no test, because a was sought on the origin's side of it. The
        // first face with the origin outside replaces the simplex and ends the chain.
        return !KeepFace(Vector3.Cross(ab, ac), ao, new(c, b, a), ref simplex, ref direction) &&
            !KeepFace(Vector3.Cross(ac, ad), ao, new(d, c, a), ref simplex, ref direction) &&
            !KeepFace(Vector3.Cross(ad, ab), ao, new(b, d, a), ref simplex, ref direction);
    }

    private static bool KeepFace(Vector3 normal, Vector3 ao, Simplex face, ref Simplex simplex, ref Vector3 direction)
    {
        if (Vector3.Dot(normal, ao) <= 0)
            return false;
        simplex = face;
        direction = normal;
        return true;
    }
}
