/*
 * Immutable pair of floats with component-wise arithmetic and the usual measures of length.
 * Distance and Normalized both rest on Magnitude, and so on SqrMagnitude, whose squares can
 * overflow to infinity for very large components. Equality comes from the record: it compares
 * component by component, without a tolerance.
 */
namespace Lumo.Foundation.Geometry;

/// <summary>A point or a direction in the plane. Arithmetic keeps to single precision, in the order written.</summary>
public readonly record struct Vector2(float X, float Y)
{
    public static readonly Vector2 Zero = new(0, 0);
    public static readonly Vector2 One = new(1, 1);
    public static readonly Vector2 Left = new(-1, 0);
    public static readonly Vector2 Right = new(1, 0);
    public static readonly Vector2 Up = new(0, 1);
    public static readonly Vector2 Down = new(0, -1);

    /// <summary>
    /// Needs no root, so it is the cheaper one for comparing lengths.
    /// </summary>
    public float SqrMagnitude => X * X + Y * Y;
    public float Magnitude => MathF.Sqrt(SqrMagnitude);

    /// <summary>The direction with length 1, or zero for a vector too short to have one.</summary>
    public Vector2 Normalized
    {
        get
        {
            var length = Magnitude;
            // The test keeps a zero vector from being divided by 0; (3, 4) has length 5 and gives
            // (0.6, 0.8).
            return length > 1e-5f ? this / length : Zero;
        }
    }

    public static Vector2 operator +(Vector2 a, Vector2 b) => new(a.X + b.X, a.Y + b.Y);
    public static Vector2 operator -(Vector2 a, Vector2 b) => new(a.X - b.X, a.Y - b.Y);
    public static Vector2 operator -(Vector2 a) => new(-a.X, -a.Y);
    public static Vector2 operator *(Vector2 a, float b) => new(a.X * b, a.Y * b);
    public static Vector2 operator *(float a, Vector2 b) => new(a * b.X, a * b.Y);
    public static Vector2 operator /(Vector2 a, float b) => new(a.X / b, a.Y / b);

    public static float Dot(Vector2 a, Vector2 b) => a.X * b.X + a.Y * b.Y;
    public static float Distance(Vector2 a, Vector2 b) => (a - b).Magnitude;
    public static Vector2 Scale(Vector2 a, Vector2 b) => new(a.X * b.X, a.Y * b.Y);
    /// <summary>
    /// Works on each component alone, so the result can be neither input: (1, 5) and (3, 2) give
    /// (1, 2).
    /// </summary>
    public static Vector2 Min(Vector2 a, Vector2 b) => new(MathF.Min(a.X, b.X), MathF.Min(a.Y, b.Y));
    public static Vector2 Max(Vector2 a, Vector2 b) => new(MathF.Max(a.X, b.X), MathF.Max(a.Y, b.Y));
    /// <summary>
    /// Runs past the ends for t outside 0 to 1: from 2 to 6, t = 1.5 gives 8.
    /// </summary>
    public static Vector2 LerpUnclamped(Vector2 a, Vector2 b, float t) => new(a.X + (b.X - a.X) * t, a.Y + (b.Y - a.Y) * t);
    public static Vector2 Lerp(Vector2 a, Vector2 b, float t) => LerpUnclamped(a, b, Math.Clamp(t, 0f, 1f));

    public override string ToString() => $"({X}, {Y})";
}
