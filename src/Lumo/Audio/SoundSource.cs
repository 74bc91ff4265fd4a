using Lumo.Platform.Scenes;
using Lumo.Platform.Sounds;
using Lumo.View.Widgets;

namespace Lumo.Audio;

/// <summary>A sound that is playing.</summary>
public sealed class SoundSource : Component
{
    private FloatFader volumeFader = null!;

    /// <summary>What it plays.</summary>
    public NamespaceID? SoundID { get; set; }

    /// <summary>How strongly a looping sound does what it tells of.</summary>
    public float Intensity { get; set; }

    /// <summary>What is heard.</summary>
    public AudioSource player { get; set; } = null!;

    public float Volume { get => volumeFader.Value; set => volumeFader.Value = value; }
    public float Pitch { get => player.Pitch; set => player.Pitch = value; }

    public void StartFade(float target, float time) => volumeFader.StartFade(target, time);
    public void StopFade() => volumeFader.StopFade();

    protected override void OnCreate()
    {
        volumeFader = Object.Add<FloatFader>();
        volumeFader.SetValueWithoutNotify(player.Volume);
        volumeFader.OnValueChanged += value => player.Volume = value;
    }
}
