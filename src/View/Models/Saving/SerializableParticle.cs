using Lumo.Platform.Particles;

namespace Lumo.View.Models.Saving;

/// <summary>One flying particle.</summary>
public sealed class SerializableParticle
{
    public Vector3 position;
    public Vector3 rotation3D;
    public Vector3 startSize3D;
    public Vector3 velocity;
    public Vector3 angularVelocity3D;
    public Vector3 axisOfRotation;
    public int randomSeed;
    public Color startColor;
    public float startLifetime;
    public float remainingLifetime;

    public SerializableParticle()
    {
    }

    public SerializableParticle(in Particle particle)
    {
        position = particle.Position;
        rotation3D = particle.Rotation3D;
        startSize3D = particle.StartSize3D;
        velocity = particle.Velocity;
        angularVelocity3D = particle.AngularVelocity3D;
        axisOfRotation = particle.AxisOfRotation;
        randomSeed = (int)particle.RandomSeed;
        startColor = (Color)particle.StartColor;
        startLifetime = particle.StartLifetime;
        remainingLifetime = particle.RemainingLifetime;
    }

    public Particle Deserialize() => new()
    {
        Position = position,
        Rotation3D = rotation3D,
        StartSize3D = startSize3D,
        Velocity = velocity,
        AngularVelocity3D = angularVelocity3D,
        AxisOfRotation = axisOfRotation,
        RandomSeed = (uint)randomSeed,
        StartColor = (Color32)startColor,
        StartLifetime = startLifetime,
        RemainingLifetime = remainingLifetime,
    };
}
