namespace Lumo.Platform.Sounds;

/// <summary>A level that sources share, under that of a wider group.</summary>
public sealed class MixerGroup(string name, MixerGroup? parent = null)
{
    /// <summary>At this level, in decibels, nothing is heard.</summary>
    public const float SILENCE = -80;

    private float level;
    private float wanted = 1;

    public string Name { get; } = name;
    public MixerGroup? Parent { get; } = parent;

    /// <summary>In decibels; 0 leaves sounds as they are.</summary>
    public float Level
    {
        get => level;
        set
        {
            level = value;
            wanted = value <= SILENCE ? 0 : MathF.Pow(10, value / 20);
        }
    }

    /// <summary>What its sources are multiplied with, the groups above included.</summary>
    internal float Gain => Parent is null ? wanted : wanted * Parent.Gain;
}
