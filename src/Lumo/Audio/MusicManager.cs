using Lumo.Platform.Scenes;
using Lumo.Platform.Sounds;
using Lumo.View.Widgets;

namespace Lumo.Audio;

/// <summary>Plays the music: one piece at a time, of one or two tracks that keep in step.</summary>
public sealed class MusicManager : GameComponent, IGlobalMusic
{
    private AudioSource mainTrackSource = null!;
    private AudioSource subTrackSource = null!;
    private NamespaceID? musicID;
    private float trackWeight;
    private FloatFader volumeFader = null!;

    public bool IsPaused { get; private set; }

    /// <summary>Place in the piece in seconds.</summary>
    public float Time
    {
        get => mainTrackSource.Time;
        set
        {
            if (mainTrackSource.Clip is not { } clip)
                return;
            var time = Math.Min(value, clip.Length - 0.001f);
            (mainTrackSource.Time, subTrackSource.Time) = (time, time);
        }
    }

    /// <summary>Starts a piece from its beginning. One that does not exist leaves the music as it is.</summary>
    public void Play(NamespaceID? id)
    {
        if (!Load(id))
            return;
        mainTrackSource.Play();
        subTrackSource.Play();
    }

    /// <summary>Makes a piece ready without starting it.</summary>
    public void SetPlayingMusic(NamespaceID? id)
    {
        if (Load(id))
            Time = 0;
    }

    public void Stop()
    {
        IsPaused = false;
        mainTrackSource.Stop();
        subTrackSource.Stop();
        musicID = null;
    }

    public void Pause()
    {
        if (IsPaused)
            return;
        IsPaused = true;
        mainTrackSource.Pause();
        subTrackSource.Pause();
    }

    /// <summary>Goes on after a pause; without one, it starts what is ready.</summary>
    public void Resume()
    {
        if (IsPaused)
        {
            IsPaused = false;
            mainTrackSource.UnPause();
            subTrackSource.UnPause();
            return;
        }
        mainTrackSource.Play();
        subTrackSource.Play();
    }

    public bool IsPlaying(NamespaceID? id) => musicID == id;
    public NamespaceID? GetCurrentMusicID() => musicID;

    /// <param name="target">From 0 to 1.</param>
    public void StartFade(float target, float duration) => volumeFader.StartFade(target, duration);
    public void StopFade() => volumeFader.StopFade();
    public void SetVolume(float volume) => volumeFader.Value = volume;
    public float GetVolume() => volumeFader.Value;

    /// <summary>What the player has chosen in the options, from 0 to 1.</summary>
    public void SetGlobalVolume(float volume) => AudioMixer.Main.SetLevel("MusicVolume", AudioHelper.PercentageToDbA(volume));

    public float GetTrackWeight() => trackWeight;

    /// <param name="weight">0 for the main track only, 1 for the second one only.</param>
    public void SetTrackWeight(float weight)
    {
        trackWeight = weight;
        UpdateTrackWeight();
    }

    /// <param name="time">A share of the whole piece.</param>
    public void SetNormalizedMusicTime(float time)
    {
        if (mainTrackSource.Clip is { } clip)
            Time = clip.Length * time;
    }

    public float GetNormalizedMusicTime() => mainTrackSource.Clip is { } clip ? mainTrackSource.Time / clip.Length : 0;

    protected override void OnCreate()
    {
        mainTrackSource = CreateTrack(AudioMixer.Main.MainTrack);
        subTrackSource = CreateTrack(AudioMixer.Main.SubTrack);
        subTrackSource.Leader = mainTrackSource;
        UpdateTrackWeight();
        volumeFader = Object.Add<FloatFader>();
        volumeFader.SetValueWithoutNotify(1);
        volumeFader.OnValueChanged += static volume => AudioMixer.Main.Music.Level = AudioHelper.PercentageToDbA(volume);
        OptionsManager.OnOptionChangedFloat += OnOptionChangedFloat;
    }

    protected override void OnDestroy() => OptionsManager.OnOptionChangedFloat -= OnOptionChangedFloat;

    private void OnOptionChangedFloat(NamespaceID id, float value)
    {
        if (id == LogicOptionItemID.musicVolume)
            SetGlobalVolume(value);
    }

    private AudioSource CreateTrack(MixerGroup group)
    {
        var thing = new SceneObject(group.Name) { Active = false };
        thing.SetParent(Object);
        return thing.Add(new AudioSource { Group = group.Name, Loop = true, PlayOnEnable = false, Priority = 0 });
    }

    private bool Load(NamespaceID? id)
    {
        if (Main.ResourceManager.GetMusicMeta(id) is not { } meta)
            return false;
        musicID = id;
        SetClip(mainTrackSource, meta.MainTrack);
        SetClip(subTrackSource, meta.SubTrack);
        IsPaused = false;
        return true;
    }

    private void SetClip(AudioSource source, NamespaceID? track)
    {
        source.Clip = Main.ResourceManager.GetMusicClip(track);
        source.Object.Active = source.Clip is not null;
        UpdateTrackWeight();
    }

    // A piece of one track always plays it in full.
    private void UpdateTrackWeight()
    {
        var weight = subTrackSource.IsActiveAndEnabled ? trackWeight : 0;
        AudioMixer.Main.MainTrack.Level = AudioHelper.PercentageToDbA(1 - weight);
        AudioMixer.Main.SubTrack.Level = AudioHelper.PercentageToDbA(weight);
    }
}
