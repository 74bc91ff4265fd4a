/*
 * Passes the rules' music calls on: playing and stopping go to the MusicManager, volume and
 * subtrack weight to the controller's Music. It holds no music state itself. Each tick copies the
 * level's low-quality flag to the controller, so a change of that flag takes effect without a
 * further call.
 */
namespace Lumo.Levels.Components;

/// <summary>The music in the level.</summary>
public sealed class MusicComponent(LevelEngine level, LevelController controller) : LumoComponent(level, componentID, controller), IMusicComponent
{
    public static readonly NamespaceID componentID = new(Global.BuiltinNamespace, "music");

    public override void Update() => Controller.Music.SetMusicLowQuality(Level.IsMusicLowQuality());

    public void Play(NamespaceID musicID) => Main.MusicManager.Play(musicID);
    public void Stop() => Main.MusicManager.Stop();
    public bool IsPlayingMusic(NamespaceID musicID) => Main.MusicManager.IsPlaying(musicID);
    public void SetPlayingMusic(NamespaceID? musicID) => Main.MusicManager.SetPlayingMusic(musicID);
    public float GetMusicVolume() => Controller.Music.MusicVolume;
    public void SetMusicVolume(float volume) => Controller.Music.MusicVolume = volume;
    public float GetSubtrackWeight() => Controller.Music.MusicTrackWeight;
    public void SetSubtrackWeight(float weight) => Controller.Music.MusicTrackWeight = weight;
}
