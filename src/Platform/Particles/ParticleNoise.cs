namespace Lumo.Platform.Particles;

/// <summary>Numbers that look random and follow from a seed, so that a restored system goes on as it would have.</summary>
internal static class ParticleNoise
{
    public static uint Mix(uint seed, uint step)
    {
        var mixed = (seed ^ (step * 0x9E3779B9)) * 747796405 + 2891336453;
        mixed = ((mixed >> (int)((mixed >> 28) + 4)) ^ mixed) * 277803737;
        return (mixed >> 22) ^ mixed;
    }

    /// <summary>From 0 to 1; each use of a seed takes a step of its own.</summary>
    public static float Share(uint seed, uint step) => (Mix(seed, step) >> 8) * (1f / (1 << 24));
}
