namespace Lumo.Platform.Particles;

/// <summary>Where particles begin, one unit wide before it is scaled.</summary>
public enum ParticleShape
{
    Point,
    Box,
    Sphere,
}
