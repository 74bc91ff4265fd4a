namespace Lumo.Platform.Sounds.Synthesis;

/// <summary>Chance that falls alike each time, so that a description always gives the same sound.</summary>
internal sealed class Noise(uint seed)
{
    private uint state = seed * 2654435761 + 1 | 1;

    /// <summary>From -1 to 1.</summary>
    public float Next()
    {
        state ^= state << 13;
        state ^= state >> 17;
        state ^= state << 5;
        return (int)state * (1f / int.MaxValue);
    }
}
