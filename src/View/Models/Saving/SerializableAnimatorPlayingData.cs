namespace Lumo.View.Models.Saving;

/// <summary>Where one layer of an animator stands.</summary>
public sealed class SerializableAnimatorPlayingData
{
    public int currentHash;
    public float currentTime;

    /// <summary>The state that it goes over to; 0 for none.</summary>
    public int nextHash;
    public float nextNormalizedTime;
    public float nextLength;

    /// <summary>What the duration counts: 0 seconds, 1 lengths of the state that is left.</summary>
    public int transitionDurationUnit;
    public float transitionDuration;
    public float transitionTime;
}
