using Lumo.Platform.Scenes;
using Lumo.Platform.Sounds;

namespace Lumo.Audio;

/// <summary>A sound that is playing.</summary>
public sealed class SoundSource : Component
{
    /// <summary>What it plays.</summary>
    public NamespaceID? SoundID { get; set; }

    /// <summary>How strongly a looping sound does what it tells of.</summary>
    public float Intensity { get; set; }

    /// <summary>What is heard.</summary>
    public AudioSource player { get; set; } = null!;

    public float Volume { get => player.Volume; set => player.Volume = value; }
    public float Pitch { get => player.Pitch; set => player.Pitch = value; }

    public void StartFade(float target, float time) => throw new NotSupportedException("Sounds cannot fade yet: there is no fader.");
    public void StopFade() => throw new NotSupportedException("Sounds cannot fade yet: there is no fader.");
}
