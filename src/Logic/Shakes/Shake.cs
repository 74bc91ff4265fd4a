using System.Security.Cryptography;

namespace Lumo.Logic.Shakes;

/// <summary>A shake of the camera or of a model, which grows or fades while it lasts. The battle itself knows nothing of it.</summary>
public abstract class Shake(float startAmplitude, float endAmplitude)
{
    private static readonly RandomGenerator rng = new(RandomNumberGenerator.GetInt32(int.MaxValue));

    public float startAmplitude = startAmplitude;
    public float endAmplitude = endAmplitude;

    /// <summary>0 at the start, 1 at the end.</summary>
    public abstract float GetTimePercentage();

    public float GetAmplitude() => startAmplitude + (endAmplitude - startAmplitude) * Math.Clamp(GetTimePercentage(), 0, 1);

    /// <summary>An offset in a random direction, up to the amplitude.</summary>
    public Vector2 GetShake2D()
    {
        var distance = rng.NextFloat() * GetAmplitude();
        var (sin, cos) = NextDirection();
        return new(distance * cos, distance * sin);
    }

    /// <inheritdoc cref="GetShake2D"/>
    public Vector3 GetShake3D()
    {
        var distance = rng.NextFloat() * GetAmplitude();
        var (sinX, cosX) = NextDirection();
        var (sinY, cosY) = NextDirection();
        var (sinZ, cosZ) = NextDirection();
        // The x axis turned about z, then x, then y.
        return distance * new Vector3(cosZ * cosY + sinZ * sinX * sinY, sinZ * cosX, sinZ * sinX * cosY - cosZ * sinY);
    }

    private static (float Sin, float Cos) NextDirection() => MathF.SinCos(rng.Next(0, 360) * (MathF.PI / 180));
}
