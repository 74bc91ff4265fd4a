namespace Lumo.Platform.Particles;

/// <summary>One particle: all that is needed to let it go on. What looks random about it follows from its seed.</summary>
public struct Particle
{
    public Vector3 Position;

    /// <summary>Degrees; only turns about z are seen.</summary>
    public Vector3 Rotation3D;
    public Vector3 StartSize3D;
    public Vector3 Velocity;
    public Vector3 AngularVelocity3D;
    public Vector3 AxisOfRotation;
    public uint RandomSeed;
    public Color32 StartColor;

    /// <summary>In seconds.</summary>
    public float StartLifetime;
    public float RemainingLifetime;

    /// <summary>The share of its life that is over.</summary>
    public readonly float Age => StartLifetime > 0 ? 1 - RemainingLifetime / StartLifetime : 1;
}
