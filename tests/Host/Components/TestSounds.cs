namespace Lumo.Host.Components;

/// <summary>Keeps the sounds that were played. None of them lasts.</summary>
public class TestSounds(LevelEngine level) : TestComponent(level, "sound"), ISoundComponent
{
    private readonly List<(NamespaceID Sound, long Entity)> loops = [];

    public List<NamespaceID> Played { get; } = [];

    /// <summary>What goes on, and whom it follows.</summary>
    public IReadOnlyList<(NamespaceID Sound, long Entity)> Loops => loops;

    /// <summary>For whoever wants to hear it: the sound, the place where it has one, pitch and volume.</summary>
    public event Action<NamespaceID, Vector3?, float, float>? OnPlay;

    public void PlaySound(NamespaceID soundID, Vector3 position, float pitch = 1, float volume = 1) => Note(soundID, position, pitch, volume);
    public void PlaySound(NamespaceID soundID, float pitch = 1, float volume = 1) => Note(soundID, null, pitch, volume);
    public bool IsPlayingSound(NamespaceID soundID) => false;

    public void StopAllLoopSounds() => loops.Clear();
    public bool IsPlayingLoopSound(NamespaceID soundID) => HasLoopSoundEntities(soundID);
    public bool HasLoopSoundEntity(NamespaceID soundID, long entityID) => loops.Contains((soundID, entityID));

    public bool AddLoopSoundEntity(NamespaceID soundID, long entityID)
    {
        if (HasLoopSoundEntity(soundID, entityID))
            return false;
        loops.Add((soundID, entityID));
        return true;
    }

    public bool RemoveLoopSoundEntity(NamespaceID soundID, long entityID) => loops.Remove((soundID, entityID));
    public bool HasLoopSoundEntities(NamespaceID soundID) => loops.Exists(loop => loop.Sound == soundID);
    public NamespaceID[] GetLoopSounds() => [.. loops.Select(loop => loop.Sound).Distinct()];

    private void Note(NamespaceID sound, Vector3? position, float pitch, float volume)
    {
        Played.Add(sound);
        OnPlay?.Invoke(sound, position, pitch, volume);
    }
}
