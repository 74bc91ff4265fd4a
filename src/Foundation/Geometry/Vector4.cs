namespace Lumo.Foundation.Geometry;

/// <summary>Four numbers that travel together, such as a shader value or the four margins of a picture.</summary>
public readonly record struct Vector4(float X, float Y, float Z, float W)
{
    public static readonly Vector4 Zero = new(0, 0, 0, 0);

    public override string ToString() => $"({X}, {Y}, {Z}, {W})";
}
