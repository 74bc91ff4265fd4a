namespace Lumo.Foundation.Geometry;

/// <summary>All points no farther from an inner box than the radius. The size is the inner box's.</summary>
public struct RoundCube(Vector3 center, Vector3 size, float radius)
{
    public Vector3 center = center;
    public Vector3 size = size;
    public float radius = radius;
}
