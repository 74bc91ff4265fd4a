namespace Lumo.Platform.Sounds;

/// <summary>
/// Plays a clip through a mixer, which knows it only while it sounds. It is set from the main thread, while the sound card's
/// thread pulls the samples.
/// </summary>
public sealed partial class AudioVoice
{
    private readonly AudioMixer mixer;
    private AudioClip? clip;
    private double position;
    private bool isStarted;
    private bool isPaused;

    public AudioVoice(AudioMixer mixer, MixerGroup? group = null)
    {
        this.mixer = mixer;
        Group = group ?? mixer.Sounds;
    }

    public MixerGroup Group { get; set; }

    /// <summary>Putting a clip on ends what played.</summary>
    public AudioClip? Clip
    {
        get => clip;
        set
        {
            lock (mixer.Gate)
            {
                EndNow();
                clip = value;
            }
        }
    }

    public float Volume { get; set; } = 1;

    /// <summary>Speed of playing, and with it the pitch: 2 is an octave up.</summary>
    public float Pitch { get; set; } = 1;

    /// <summary>From -1, left, to 1, right.</summary>
    public float Pan { get; set; }

    /// <summary>When too many sounds play at once, those with the lowest numbers are heard.</summary>
    public int Priority { get; set; } = 128;

    public bool Loop { get; set; }

    /// <summary>A voice whose place this one keeps to, sample by sample, while both play.</summary>
    public AudioVoice? Leader { get; set; }

    public bool IsPlaying => isStarted && !isPaused;

    /// <summary>Place in the clip in samples.</summary>
    public int TimeSamples
    {
        get => (int)Volatile.Read(ref position);
        set
        {
            lock (mixer.Gate)
            {
                LetGo();
                position = Math.Clamp(value, 0, Math.Max(0, (clip?.Samples ?? 0) - 1));
                fadeIn = position > 0;
            }
        }
    }

    /// <summary>Place in the clip in seconds.</summary>
    public float Time
    {
        get => (float)(Volatile.Read(ref position) / AudioClip.RATE);
        set => TimeSamples = float.IsFinite(value) ? (int)Math.Clamp((double)value * AudioClip.RATE, 0, int.MaxValue) : 0;
    }

    /// <summary>Starts where <see cref="Time"/> was set to; what plays already starts over.</summary>
    public void Play()
    {
        lock (mixer.Gate)
        {
            if (isStarted)
                EndNow();
            isStarted = clip is { Samples: > 0 };
            isPaused = false;
            if (isStarted)
                mixer.Add(this);
        }
    }

    public void Pause()
    {
        lock (mixer.Gate)
        {
            if (!isStarted || isPaused)
                return;
            LetGo();
            isPaused = true;
            fadeIn = true;
        }
    }

    public void Resume()
    {
        lock (mixer.Gate)
            isPaused = false;
    }

    public void Stop()
    {
        lock (mixer.Gate)
            EndNow();
    }

    private void EndNow()
    {
        LetGo();
        isStarted = false;
        isPaused = false;
        position = 0;
        fadeIn = false;
    }
}
