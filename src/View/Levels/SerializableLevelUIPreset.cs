namespace Lumo.View.Levels;

/// <summary>What the level's screen was playing when the level was left. All else is told to it anew.</summary>
public sealed class SerializableLevelUIPreset
{
    public SerializableAnimator? animator;
    public SerializableAnimator?[]? artifactAnimators;
}
