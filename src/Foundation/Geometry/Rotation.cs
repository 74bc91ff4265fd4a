/*
 * Builds turns from an axis and an angle, chains them by multiplication, applies them to vectors
 * and reads them back as Euler angles. Euler and EulerAngles share one turning order, so changing
 * it in one requires changing the other. Turning a vector and reading angles assume a quaternion
 * of unit length, which the constructor does not enforce.
 */
namespace Lumo.Foundation.Geometry;

/// <summary>A turn in space, as a quaternion. Its Euler angles, in degrees, turn about z first, then x, then y.</summary>
public readonly record struct Rotation(float X, float Y, float Z, float W)
{
    /// <summary>
    /// Half a degree in radians, since a quaternion holds half the angle: 90 degrees become a
    /// quarter of pi.
    /// </summary>
    private const float HALF_DEGREES = MathF.PI / 360;
    private const float GIMBAL_LOCK = 0.99999f;

    public static Rotation AngleAxis(float degrees, Vector3 axis)
    {
        var (sin, cos) = MathF.SinCos(degrees * HALF_DEGREES);
        var unit = axis.Normalized;
        return new Rotation(unit.X * sin, unit.Y * sin, unit.Z * sin, cos);
    }

    public static Rotation Euler(Vector3 degrees) =>
        AngleAxis(degrees.Y, Vector3.Up) * AngleAxis(degrees.X, Vector3.Right) * AngleAxis(degrees.Z, Vector3.Forward);

    /// <summary>Each from 0 up to 360.</summary>
    public Vector3 EulerAngles
    {
        // The angles can differ from those given to Euler, as x comes from an arcsine: (100, 0, 0)
        // reads back as about (80, 180, 180), the same turn.
        get
        {
            var sinX = 2 * (W * X - Y * Z);
            // With x near 90 degrees either way, y and z turn about the same line and cannot be
            // told apart, so y takes the whole turn and z is zero.
            if (MathF.Abs(sinX) > GIMBAL_LOCK)
                return ToDegrees(MathF.CopySign(MathF.PI / 2, sinX), 2 * MathF.Atan2(Y, W), 0);
            return ToDegrees(
                MathF.Asin(sinX),
                MathF.Atan2(2 * (W * Y + X * Z), 1 - 2 * (X * X + Y * Y)),
                MathF.Atan2(2 * (W * Z + X * Y), 1 - 2 * (X * X + Z * Z)));
        }
    }

    /// <summary>The second turn first.</summary>
    public static Rotation operator *(Rotation a, Rotation b) => new(
        a.W * b.X + a.X * b.W + a.Y * b.Z - a.Z * b.Y,
        a.W * b.Y - a.X * b.Z + a.Y * b.W + a.Z * b.X,
        a.W * b.Z + a.X * b.Y - a.Y * b.X + a.Z * b.W,
        a.W * b.W - a.X * b.X - a.Y * b.Y - a.Z * b.Z);

    public static Vector3 operator *(Rotation rotation, Vector3 vector)
    {
        var axis = new Vector3(rotation.X, rotation.Y, rotation.Z);
        var turned = Vector3.Cross(axis, vector) * 2;
        // This equals multiplying by the quaternion on one side and its inverse on the other, but
        // needs only two cross products.
        return vector + turned * rotation.W + Vector3.Cross(axis, turned);
    }

    private static Vector3 ToDegrees(float x, float y, float z) => new(ToPositiveDegrees(x), ToPositiveDegrees(y), ToPositiveDegrees(z));

    private static float ToPositiveDegrees(float radians)
    {
        var degrees = float.RadiansToDegrees(radians);
        return degrees < 0 ? degrees + 360 : degrees;
    }
}
