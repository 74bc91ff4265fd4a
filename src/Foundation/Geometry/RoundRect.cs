namespace Lumo.Foundation.Geometry;

/// <summary>All points no farther from an inner rectangle than the radius. The size is the inner rectangle's.</summary>
public struct RoundRect(Vector2 center, Vector2 size, float radius)
{
    public Vector2 center = center;
    public Vector2 size = size;
    public float radius = radius;
}
