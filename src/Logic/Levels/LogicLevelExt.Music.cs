/*
 * Forwards playback, volume and subtrack weight to the level's music component. Without it the
 * setters do nothing, no music counts as playing, and volume and weight read 0.
 */
namespace Lumo.Logic.Levels;

public static partial class LogicLevelExt
{
    public static IMusicComponent? GetMusicComponent(this LevelEngine level) => level.GetComponent<IMusicComponent>();

    public static void PlayMusic(this LevelEngine level, NamespaceID musicID) => level.GetMusicComponent()?.Play(musicID);
    public static void StopMusic(this LevelEngine level) => level.GetMusicComponent()?.Stop();
    public static bool IsPlayingMusic(this LevelEngine level, NamespaceID musicID) =>
        level.GetMusicComponent()?.IsPlayingMusic(musicID) ?? false;
    /// <summary>
    /// Unlike PlayMusic, this accepts a null ID and goes to a separate method of the component.
    /// </summary>
    public static void SetPlayingMusic(this LevelEngine level, NamespaceID? musicID) => level.GetMusicComponent()?.SetPlayingMusic(musicID);
    /// <summary>
    /// A level without the component reads the same as one whose music is turned down to 0.
    /// </summary>
    public static float GetMusicVolume(this LevelEngine level) => level.GetMusicComponent()?.GetMusicVolume() ?? 0;
    public static void SetMusicVolume(this LevelEngine level, float volume) => level.GetMusicComponent()?.SetMusicVolume(volume);
    public static float GetSubtrackWeight(this LevelEngine level) => level.GetMusicComponent()?.GetSubtrackWeight() ?? 0;
    public static void SetSubtrackWeight(this LevelEngine level, float weight) => level.GetMusicComponent()?.SetSubtrackWeight(weight);
}
