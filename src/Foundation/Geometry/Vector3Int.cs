/*
 * Integer triple that passes into Vector3 without a cast, where magnitudes above 2^24 may be
 * rounded.
 */
namespace Lumo.Foundation.Geometry;

/// <summary>A whole-numbered place in space.</summary>
public readonly record struct Vector3Int(int X, int Y, int Z)
{
    public static readonly Vector3Int Zero = new(0, 0, 0);

    public static implicit operator Vector3(Vector3Int v) => new(v.X, v.Y, v.Z);

    public override string ToString() => $"({X}, {Y}, {Z})";
}
