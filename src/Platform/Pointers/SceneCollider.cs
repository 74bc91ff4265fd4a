using Lumo.Platform.Scenes;

namespace Lumo.Platform.Pointers;

/// <summary>A shape in the scene that pointers touch and queries find.</summary>
public abstract class SceneCollider : Component
{
    /// <summary>Which of the 32 layers it lies on, for those who look for some only.</summary>
    public int Layer { get; set; }

    /// <summary>Where its middle lies from the object.</summary>
    public Vector2 Offset { get; set; }

    /// <summary>The point of the shape that is nearest to a point of the scene; that point itself where it lies inside.</summary>
    public abstract Vector2 ClosestPoint(Vector2 point);

    /// <summary>The upright rectangle of the scene that it covers.</summary>
    public abstract Rect Bounds { get; }

    public bool Touches(Vector2 point, float radius = 0) => (ClosestPoint(point) - point).SqrMagnitude <= radius * radius;

    protected override void OnEnable() => Tree.Share<ColliderSpace>().Colliders.Add(this);
    protected override void OnDisable() => Tree.Share<ColliderSpace>().Colliders.Remove(this);

    private protected Vector2 ToScene(Vector2 point) => ToScene(Object.WorldMatrix, point);

    private protected static Vector2 ToScene(in Matrix3x2 place, Vector2 p) =>
        new(p.X * place.M11 + p.Y * place.M21 + place.M31, p.X * place.M12 + p.Y * place.M22 + place.M32);

    /// <summary>The same for a shape of corners, in either sense of turning.</summary>
    private protected static Vector2 ClosestPoint(ReadOnlySpan<Vector2> corners, Vector2 point)
    {
        var isInside = false;
        var closest = point;
        var least = float.MaxValue;
        for (int i = 0, last = corners.Length - 1; i < corners.Length; last = i++)
        {
            Vector2 a = corners[last], b = corners[i];
            if (a.Y > point.Y != b.Y > point.Y && point.X < (b.X - a.X) * (point.Y - a.Y) / (b.Y - a.Y) + a.X)
                isInside = !isInside;
            var along = b - a;
            var share = along.SqrMagnitude > 0 ? Math.Clamp(Vector2.Dot(point - a, along) / along.SqrMagnitude, 0, 1) : 0;
            var candidate = a + along * share;
            var distance = (candidate - point).SqrMagnitude;
            if (distance < least)
                (least, closest) = (distance, candidate);
        }
        return isInside || corners.Length == 0 ? point : closest;
    }

    private protected static Rect BoundsOf(ReadOnlySpan<Vector2> corners)
    {
        if (corners.Length == 0)
            return default;
        Vector2 low = corners[0], high = corners[0];
        foreach (var corner in corners)
            (low, high) = (Vector2.Min(low, corner), Vector2.Max(high, corner));
        return new(low, high - low);
    }
}
