namespace Lumo.Logic.Levels.Components;

/// <summary>The sounds of the level. A looping sound lasts while an entity is registered for it.</summary>
public interface ISoundComponent : ILevelComponent
{
    void PlaySound(NamespaceID soundID, Vector3 position, float pitch = 1, float volume = 1);
    void PlaySound(NamespaceID soundID, float pitch = 1, float volume = 1);
    void StopAllLoopSounds();
    bool IsPlayingSound(NamespaceID soundID);
    bool IsPlayingLoopSound(NamespaceID soundID);
    bool HasLoopSoundEntity(NamespaceID soundID, long entityID);
    bool AddLoopSoundEntity(NamespaceID soundID, long entityID);
    bool RemoveLoopSoundEntity(NamespaceID soundID, long entityID);
    bool HasLoopSoundEntities(NamespaceID soundID);
    NamespaceID[] GetLoopSounds();
}
