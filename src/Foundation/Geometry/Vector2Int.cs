/*
 * Exact integer coordinates that add and subtract, and that pass into Vector2 without a cast.
 */
namespace Lumo.Foundation.Geometry;

/// <summary>A whole-numbered place, such as a cell of the lawn.</summary>
public readonly record struct Vector2Int(int X, int Y)
{
    public static readonly Vector2Int Zero = new(0, 0);

    public static Vector2Int operator +(Vector2Int a, Vector2Int b) => new(a.X + b.X, a.Y + b.Y);
    public static Vector2Int operator -(Vector2Int a, Vector2Int b) => new(a.X - b.X, a.Y - b.Y);
    /// <summary>
    /// A float has 24 significant bits, so magnitudes above 2^24 may be rounded.
    /// </summary>
    public static implicit operator Vector2(Vector2Int v) => new(v.X, v.Y);

    public override string ToString() => $"({X}, {Y})";
}
