namespace Lumo.Platform.Sounds;

/// <summary>
/// Adds up everything that sounds. The sound card pulls the samples; without one, or in a test, whoever calls
/// <see cref="Render"/> gets them.
/// </summary>
public sealed class AudioMixer
{
    /// <summary>Samples that are worked out at a time; levels glide over that long.</summary>
    public const int BLOCK = 256;

    /// <summary>A sound of this priority or a lower number is a warning: all others step back while it is heard.</summary>
    public const int WARNING = 32;

    private const float ASIDE = 0.5f;
    private const float STEP_ASIDE = 0.05f;
    private const float RETURN = 0.005f;
    private const int MOST_HEARD = 48;
    private const int TOGETHER = AudioClip.RATE * 3 / 100;

    private readonly List<AudioVoice> voices = [];
    // As they were when the block began: the game changes its voices while they are being sorted.
    private readonly List<(int Priority, float Volume, AudioVoice Voice)> heard = [];
    private readonly Dictionary<string, MixerGroup> levels = [];
    private readonly Muffler muffler = new();
    private readonly Limiter limiter = new();
    private float others = 1;

    public AudioMixer()
    {
        Sounds = AddGroup("SoundVolume");
        Music = AddGroup("FadeVolume", AddGroup("MusicVolume"));
        MainTrack = AddGroup("MainWeight", Music);
        SubTrack = AddGroup("SubWeight", Music);
    }

    /// <summary>The one that the game is heard through.</summary>
    public static AudioMixer Main { get; } = new();

    public MixerGroup Sounds { get; }
    public MixerGroup Music { get; }
    public MixerGroup MainTrack { get; }
    public MixerGroup SubTrack { get; }

    /// <summary>Everything sounds as if from behind a wall.</summary>
    public bool IsMuffled { get; set; }

    internal Lock Gate { get; } = new();

    /// <summary>Sets a group's level in decibels by its name; unknown names are passed over.</summary>
    public void SetLevel(string name, float decibels)
    {
        if (levels.TryGetValue(name, out var group))
            group.Level = decibels;
    }

    public float GetLevel(string name) => levels.TryGetValue(name, out var group) ? group.Level : 0;

    public MixerGroup? FindGroup(string name) => levels.GetValueOrDefault(name);

    /// <summary>Fills the buffer with what is heard next, left and right in turns. It allocates nothing.</summary>
    public void Render(Span<float> samples)
    {
        samples.Clear();
        lock (Gate)
        {
            for (var start = 0; start < samples.Length; start += BLOCK * 2)
                RenderBlock(samples.Slice(start, Math.Min(BLOCK * 2, samples.Length - start)));
        }
    }

    /// <summary>Called by a voice that starts, behind the gate.</summary>
    internal void Add(AudioVoice voice)
    {
        voice.Share = ShareOf(voice);
        if (voice.IsListed)
            return;
        voice.IsListed = true;
        voices.Add(voice);
    }

    // Equal waves that start together would add up to one many times as loud.
    private float ShareOf(AudioVoice voice)
    {
        var share = 1f;
        foreach (var other in voices)
        {
            if (other != voice && other.IsPlaying && other.Clip == voice.Clip && other.TimeSamples < TOGETHER)
                share /= 2;
        }
        return share;
    }

    private void RenderBlock(Span<float> block)
    {
        FindHeard();
        // Leaders have not moved yet, so that followers start level with them.
        foreach (var voice in voices)
            voice.Follow();
        others = voices.Exists(static voice => voice is { IsPlaying: true, IsWarning: true })
            ? Math.Max(ASIDE, others - STEP_ASIDE)
            : Math.Min(1, others + RETURN);
        foreach (var voice in voices)
            voice.Mix(block, !voice.IsHeard ? 0 : voice.IsWarning ? 1 : others);
        for (var i = voices.Count - 1; i >= 0; i--)
        {
            if (!voices[i].IsSilent)
                continue;
            voices[i].IsListed = false;
            voices.RemoveAt(i);
        }
        muffler.Apply(block, IsMuffled);
        limiter.Apply(block);
    }

    private void FindHeard()
    {
        heard.Clear();
        foreach (var voice in voices)
        {
            voice.IsHeard = voice.IsPlaying;
            if (voice.IsHeard)
                heard.Add((voice.Priority, voice.Volume, voice));
        }
        if (heard.Count <= MOST_HEARD)
            return;
        heard.Sort(static (a, b) => a.Priority != b.Priority ? a.Priority.CompareTo(b.Priority) : b.Volume.CompareTo(a.Volume));
        for (var i = MOST_HEARD; i < heard.Count; i++)
            heard[i].Voice.IsHeard = false;
    }

    private MixerGroup AddGroup(string name, MixerGroup? parent = null) => levels[name] = new(name, parent);
}
