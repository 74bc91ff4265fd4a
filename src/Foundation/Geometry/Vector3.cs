/*
 * Immutable triple of floats with component-wise arithmetic, products and interpolation. Lengths
 * all come from SqrMagnitude, and Lerp is LerpUnclamped with t limited first. Plane vectors enter
 * by the implicit conversion or the constructor with a depth, and leave through XY or XZ. Equality
 * is the record's, component by component and without a tolerance.
 */
namespace Lumo.Foundation.Geometry;

/// <summary>A point or a direction in the world: x along a lane, y up, z across the lanes.</summary>
public readonly record struct Vector3(float X, float Y, float Z)
{
    public static readonly Vector3 Zero = new(0, 0, 0);
    public static readonly Vector3 One = new(1, 1, 1);
    public static readonly Vector3 Left = new(-1, 0, 0);
    public static readonly Vector3 Right = new(1, 0, 0);
    public static readonly Vector3 Up = new(0, 1, 0);
    public static readonly Vector3 Down = new(0, -1, 0);
    public static readonly Vector3 Forward = new(0, 0, 1);
    public static readonly Vector3 Back = new(0, 0, -1);

    /// <summary>
    /// The implicit conversion from Vector2 always sets z to 0; this one lets the caller choose it.
    /// </summary>
    public Vector3(Vector2 xy, float z = 0) : this(xy.X, xy.Y, z)
    {
    }

    public Vector2 XY => new(X, Y);
    /// <summary>
    /// The z of the world becomes the Y of the result, so reading Y there gives the position across
    /// the lanes.
    /// </summary>
    public Vector2 XZ => new(X, Z);

    public float SqrMagnitude => X * X + Y * Y + Z * Z;
    public float Magnitude => MathF.Sqrt(SqrMagnitude);

    /// <summary>The direction with length 1, or zero for a vector too short to have one.</summary>
    public Vector3 Normalized
    {
        get
        {
            var length = Magnitude;
            // A length of 1e-5 or less gives Zero, so callers that need a true direction must
            // check for it; (0, 3, 4) gives (0, 0.6, 0.8).
            return length > 1e-5f ? this / length : Zero;
        }
    }

    /// <summary>The component on axis 0 (x), 1 (y) or 2 (z).</summary>
    public float this[int axis] => axis switch
    {
        0 => X,
        1 => Y,
        2 => Z,
        _ => throw new ArgumentOutOfRangeException(nameof(axis)),
    };

    public static Vector3 operator +(Vector3 a, Vector3 b) => new(a.X + b.X, a.Y + b.Y, a.Z + b.Z);
    public static Vector3 operator -(Vector3 a, Vector3 b) => new(a.X - b.X, a.Y - b.Y, a.Z - b.Z);
    public static Vector3 operator -(Vector3 a) => new(-a.X, -a.Y, -a.Z);
    public static Vector3 operator *(Vector3 a, float b) => new(a.X * b, a.Y * b, a.Z * b);
    public static Vector3 operator *(float a, Vector3 b) => new(a * b.X, a * b.Y, a * b.Z);
    public static Vector3 operator /(Vector3 a, float b) => new(a.X / b, a.Y / b, a.Z / b);

    public static float Dot(Vector3 a, Vector3 b) => a.X * b.X + a.Y * b.Y + a.Z * b.Z;
    /// <summary>
    /// Perpendicular to both inputs, and zero when they are parallel. The order matters, since
    /// swapping them flips the sign: Right with Up gives (0, 0, 1), which is Forward, and Up with
    /// Right gives Back.
    /// </summary>
    public static Vector3 Cross(Vector3 a, Vector3 b) =>
        new(a.Y * b.Z - a.Z * b.Y, a.Z * b.X - a.X * b.Z, a.X * b.Y - a.Y * b.X);
    public static float Distance(Vector3 a, Vector3 b) => (a - b).Magnitude;
    public static Vector3 Scale(Vector3 a, Vector3 b) => new(a.X * b.X, a.Y * b.Y, a.Z * b.Z);
    public static Vector3 Min(Vector3 a, Vector3 b) => new(MathF.Min(a.X, b.X), MathF.Min(a.Y, b.Y), MathF.Min(a.Z, b.Z));
    public static Vector3 Max(Vector3 a, Vector3 b) => new(MathF.Max(a.X, b.X), MathF.Max(a.Y, b.Y), MathF.Max(a.Z, b.Z));
    public static Vector3 LerpUnclamped(Vector3 a, Vector3 b, float t) =>
        new(a.X + (b.X - a.X) * t, a.Y + (b.Y - a.Y) * t, a.Z + (b.Z - a.Z) * t);
    /// <summary>
    /// Limiting t keeps the result between a and b: t = 1.5 counts as 1.
    /// </summary>
    public static Vector3 Lerp(Vector3 a, Vector3 b, float t) => LerpUnclamped(a, b, Math.Clamp(t, 0f, 1f));

    /// <summary>
    /// Lets a Vector2 stand in mixed arithmetic with a Vector3, where it counts as lying at z = 0.
    /// </summary>
    public static implicit operator Vector3(Vector2 v) => new(v.X, v.Y, 0);

    public override string ToString() => $"({X}, {Y}, {Z})";
}
