/*
 * Adds rotation and absolute values to the vectors as extension methods.
 */
namespace Lumo.Foundation.Mathematics;

/// <summary>What vectors lack.</summary>
public static class VectorHelper
{
    /// <summary>
    /// Takes degrees, with y pointing up: (0, 1) turned by 90 gives about (1, 0).
    /// </summary>
    public static Vector2 RotateClockwise(this Vector2 vector, float angle)
    {
        var (sin, cos) = MathF.SinCos(angle * (MathF.PI / 180));
        return new(vector.X * cos + vector.Y * sin, -vector.X * sin + vector.Y * cos);
    }

    public static Vector3 Abs(this Vector3 vector) => new(MathF.Abs(vector.X), MathF.Abs(vector.Y), MathF.Abs(vector.Z));
}
