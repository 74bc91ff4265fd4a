namespace Lumo.Host.Components;

/// <summary>Keeps the sounds that were played. None of them lasts.</summary>
public class TestSounds(LevelEngine level) : TestComponent(level, "sound"), ISoundComponent
{
    private readonly List<(NamespaceID Sound, long Entity)> loops = [];

    public List<NamespaceID> Played { get; } = [];

    public void PlaySound(NamespaceID soundID, Vector3 position, float pitch = 1, float volume = 1) => Played.Add(soundID);
    public void PlaySound(NamespaceID soundID, float pitch = 1, float volume = 1) => Played.Add(soundID);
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
}
