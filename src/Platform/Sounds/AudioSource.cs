using Lumo.Platform.Scenes;
using Lumo.Platform.Templates;

namespace Lumo.Platform.Sounds;

/// <summary>Plays a clip, from where its object is or from nowhere.</summary>
public sealed class AudioSource : Component
{
    // A sound this far to the side comes from one side only; from twice as far on it grows faint.
    private const float SIDE = 12;
    // Whatever is played louder would press everything else down.
    private const float MOST = 2;

    private readonly AudioVoice voice = new(AudioMixer.Main);
    private AudioSource? leader;
    private float volume = 1;
    private float pan;
    private string group = AudioMixer.Main.Sounds.Name;

    public AudioClip? Clip { get => voice.Clip; set => voice.Clip = value; }
    public float Pitch { get => voice.Pitch; set => voice.Pitch = value; }
    public int Priority { get => voice.Priority; set => voice.Priority = value; }
    public bool Loop { get => voice.Loop; set => voice.Loop = value; }

    /// <summary>Starts playing whenever it becomes active.</summary>
    public bool PlayOnEnable { get; set; } = true;

    public float Volume
    {
        get => volume;
        set
        {
            volume = value;
            Place();
        }
    }

    /// <summary>From -1, left, to 1, right, for sounds without a place.</summary>
    public float Pan
    {
        get => pan;
        set
        {
            pan = value;
            Place();
        }
    }

    /// <summary>0 sounds the same everywhere, 1 comes from the object's place.</summary>
    public float SpatialBlend { get; set; }

    /// <summary>Name of the mixer level that it obeys: "SoundVolume", "MainWeight", "SubWeight".</summary>
    public string Group
    {
        get => group;
        set
        {
            group = value;
            voice.Group = AudioMixer.Main.FindGroup(value) ?? AudioMixer.Main.Sounds;
        }
    }

    /// <summary>A source that it keeps in step with, sample by sample: the other track of a piece of music.</summary>
    public AudioSource? Leader
    {
        get => leader;
        set => (leader, voice.Leader) = (value, value?.voice);
    }

    public bool IsPlaying => voice.IsPlaying;

    /// <summary>Place in the clip in seconds.</summary>
    [NotAuthored]
    public float Time { get => voice.Time; set => voice.Time = value; }

    /// <summary>Place in the clip in samples.</summary>
    [NotAuthored]
    public int TimeSamples { get => voice.TimeSamples; set => voice.TimeSamples = value; }

    public void Play()
    {
        if (!IsActiveAndEnabled)
            return;
        Place();
        voice.Play();
    }

    public void Pause() => voice.Pause();
    public void UnPause() => voice.Resume();
    public void Stop() => voice.Stop();

    protected override void OnEnable()
    {
        if (PlayOnEnable)
            Play();
    }

    protected override void OnLateFrame(float deltaTime) => Place();
    protected override void OnDisable() => voice.Stop();

    private void Place()
    {
        var loudness = Math.Min(volume, MOST);
        if (SpatialBlend <= 0 || Object is null)
        {
            (voice.Volume, voice.Pan) = (loudness, pan);
            return;
        }
        var away = Object.Position - AudioListener.Place;
        var distance = MathF.Sqrt(away.X * away.X + away.Y * away.Y);
        var faint = distance > 2 * SIDE ? 2 * SIDE / distance : 1;
        // Never wholly on one side: that hurts in headphones.
        voice.Pan = pan + (Math.Clamp(away.X / SIDE, -1, 1) * 0.7f - pan) * SpatialBlend;
        voice.Volume = loudness * (1 + (faint - 1) * SpatialBlend);
    }
}
