namespace Lumo.Foundation.Geometry;

/// <summary>A cylinder that lies along an axis.</summary>
public struct Cylinder(Axis axis, Vector3 center, float length, float radius)
{
    public Axis axis = axis;
    public Vector3 center = center;
    public float length = length;
    public float radius = radius;
}
