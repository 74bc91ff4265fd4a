using Lumo.Platform.Pointers;
using Lumo.Platform.Scenes;
using Lumo.Platform.Sounds;
using Lumo.Platform.Widgets;

namespace Lumo.Audio;

/// <summary>Plays the sounds that the content describes.</summary>
public sealed class SoundManager : GameComponent
{
    // In the order in which they began.
    private readonly List<SoundSource> soundSources = [];
    private readonly Dictionary<NamespaceID, SoundSource> loopSoundSources = [];

    /// <summary>Plays a sound once. Null when there is no such sound.</summary>
    /// <param name="spatialBlend">0 sounds the same everywhere, 1 comes from the place.</param>
    public AudioSource? Play(NamespaceID? id, Vector3 position, float pitch, float spatialBlend)
    {
        if (FindClip(id, out var meta) is not { } clip)
            return null;
        if (meta.maxCount >= 1 && soundSources.Count(source => source.SoundID == id) >= meta.maxCount)
            Remove(soundSources.Find(source => source.SoundID == id)!);
        var sound = Create(id!, clip, meta, position);
        (sound.player.Pitch, sound.player.SpatialBlend) = (pitch * meta.GetRandomPitch(), spatialBlend);
        soundSources.Add(sound);
        sound.Object.Active = true;
        return sound.player;
    }

    public AudioSource? Play2D(NamespaceID? id, float pitch = 1) => Play(id, Vector3.Zero, pitch, 0);

    public bool IsPlaying(NamespaceID? id) => soundSources.Exists(source => source.SoundID == id);

    /// <summary>Starts a sound that goes on until it is stopped. False when it already does, or there is none.</summary>
    public bool PlayLoopSound(NamespaceID? id)
    {
        if (id is null || loopSoundSources.ContainsKey(id) || FindClip(id, out var meta) is not { } clip)
            return false;
        var sound = Create(id, clip, meta, Vector3.Zero);
        sound.player.Loop = true;
        loopSoundSources.Add(id, sound);
        sound.Object.Active = true;
        return true;
    }

    public bool StopLoopSound(NamespaceID? id)
    {
        if (id is null || !loopSoundSources.Remove(id, out var sound))
            return false;
        sound.Object.Destroy();
        return true;
    }

    public bool IsPlayingLoopSound(NamespaceID? id) => FindLoop(id) is not null;

    /// <summary>From then on it comes from there; without a place it sounds the same everywhere.</summary>
    public void SetLoopSoundPosition(NamespaceID? id, Vector3 position)
    {
        if (FindLoop(id) is not { } sound)
            return;
        sound.Object.Position = position;
        sound.player.SpatialBlend = 1;
    }

    /// <summary>-1 for a sound that does not play.</summary>
    public float GetLoopSoundIntensity(NamespaceID? id) => FindLoop(id)?.Intensity ?? -1;

    public void SetLoopSoundIntensity(NamespaceID? id, float intensity)
    {
        if (FindLoop(id) is not { } sound)
            return;
        sound.Intensity = intensity;
        var meta = Main.ResourceManager.GetSoundMeta(id);
        sound.Volume = (meta?.loopVolume ?? 1) * intensity;
        sound.Pitch = meta is null ? 1 : meta.loopPitchStart + (meta.loopPitchEnd - meta.loopPitchStart) * intensity;
    }

    public void StartFadeLoopSound(NamespaceID? id, float target, float time) => FindLoop(id)?.StartFade(target, time);
    public void StopFadeLoopSound(NamespaceID? id) => FindLoop(id)?.StopFade();

    /// <param name="volume">From 0 to 1.</param>
    public void SetGlobalVolume(float volume) => AudioMixer.Main.Sounds.Level = AudioHelper.PercentageToDbA(volume);

    protected override void OnCreate()
    {
        OptionsManager.OnOptionChangedFloat += OnOptionChangedFloat;
        Tree.Share<PointerSystem>().OnClick += TapControl;
    }

    protected override void OnDestroy()
    {
        OptionsManager.OnOptionChangedFloat -= OnOptionChangedFloat;
        Tree.Share<PointerSystem>().OnClick -= TapControl;
    }

    protected override void OnFrame(float deltaTime)
    {
        for (var i = soundSources.Count - 1; i >= 0; i--)
        {
            if (!soundSources[i].player.IsPlaying)
                Remove(soundSources[i]);
        }
    }

    // Every button is heard, whatever else it does.
    private void TapControl(PointerEvent pointer, SceneObject clicked)
    {
        if (!pointer.IsMouseButNotLeft && clicked.Get<Control>() is { IsInteractable: true })
            Play2D(LogicSoundID.tap);
    }

    private void OnOptionChangedFloat(NamespaceID id, float value)
    {
        if (id == LogicOptionItemID.soundVolume)
            SetGlobalVolume(value);
    }

    private SoundSource? FindLoop(NamespaceID? id) => id is null ? null : loopSoundSources.GetValueOrDefault(id);

    private AudioClip? FindClip(NamespaceID? id, out SoundMeta meta)
    {
        meta = Main.ResourceManager.GetSoundMeta(id)!;
        return Main.ResourceManager.GetSoundClip(meta?.GetRandomSample()?.path);
    }

    // It begins to play when it is woken.
    private SoundSource Create(NamespaceID id, AudioClip clip, SoundMeta meta, Vector3 position)
    {
        var thing = new SceneObject(id.ToString()) { Active = false };
        var sound = thing.Add(new SoundSource { SoundID = id, player = thing.Add(new AudioSource { Clip = clip, Priority = meta.priority }) });
        thing.SetParent(Object);
        thing.Position = position;
        return sound;
    }

    private void Remove(SoundSource sound)
    {
        soundSources.Remove(sound);
        sound.Object.Destroy();
    }
}
