/*
 * Forwards one-shot and looping sounds to the level's sound component. Loops are tracked by sound
 * ID together with the IDs of the entities attached to them, which are added and removed one at a
 * time. Without the component the commands do nothing, the questions answer false, and the list of
 * loops is empty.
 */
namespace Lumo.Logic.Levels;

public static partial class LogicLevelExt
{
    public static ISoundComponent? GetSoundComponent(this LevelEngine level) => level.GetComponent<ISoundComponent>();

    public static void PlaySound(this LevelEngine level, NamespaceID soundID, Vector3 position, float pitch = 1, float volume = 1) =>
        level.GetSoundComponent()?.PlaySound(soundID, position, pitch, volume);
    /// <summary>
    /// This overload passes no position on. The type of the argument after the sound ID decides
    /// between the two: a Vector3 selects the one above, a float is taken as the pitch.
    /// </summary>
    public static void PlaySound(this LevelEngine level, NamespaceID soundID, float pitch = 1, float volume = 1) =>
        level.GetSoundComponent()?.PlaySound(soundID, pitch, volume);
    public static void StopAllLoopSounds(this LevelEngine level) => level.GetSoundComponent()?.StopAllLoopSounds();
    public static bool IsPlayingSound(this LevelEngine level, NamespaceID soundID) =>
        level.GetSoundComponent()?.IsPlayingSound(soundID) ?? false;
    public static bool IsPlayingLoopSound(this LevelEngine level, NamespaceID soundID) =>
        level.GetSoundComponent()?.IsPlayingLoopSound(soundID) ?? false;
    /// <summary>
    /// Asks about one particular entity, while HasLoopSoundEntities asks whether the sound has any
    /// at all.
    /// </summary>
    public static bool HasLoopSoundEntity(this LevelEngine level, NamespaceID soundID, long entityID) =>
        level.GetSoundComponent()?.HasLoopSoundEntity(soundID, entityID) ?? false;
    public static void AddLoopSoundEntity(this LevelEngine level, NamespaceID soundID, long entityID) =>
        level.GetSoundComponent()?.AddLoopSoundEntity(soundID, entityID);
    public static void RemoveLoopSoundEntity(this LevelEngine level, NamespaceID soundID, long entityID) =>
        level.GetSoundComponent()?.RemoveLoopSoundEntity(soundID, entityID);
    public static bool HasLoopSoundEntities(this LevelEngine level, NamespaceID soundID) =>
        level.GetSoundComponent()?.HasLoopSoundEntities(soundID) ?? false;
    public static NamespaceID[] GetLoopSounds(this LevelEngine level) => level.GetSoundComponent()?.GetLoopSounds() ?? [];
    /// <summary>
    /// For optional sounds: a null ID is skipped here, because PlaySound takes a non-null one.
    /// </summary>
    public static void PlaySoundIfNotNull(this LevelEngine level, NamespaceID? soundID, float pitch = 1, float volume = 1)
    {
        if (soundID is not null)
            level.PlaySound(soundID, pitch, volume);
    }
}
