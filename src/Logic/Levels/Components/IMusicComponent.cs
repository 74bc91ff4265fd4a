/*
 * Controls which music the level plays, its volume and the weight of its subtrack, with each
 * setting readable again.
 */
namespace Lumo.Logic.Levels.Components;

/// <summary>The music of the level.</summary>
public interface IMusicComponent : ILevelComponent
{
    void Play(NamespaceID musicID);
    void Stop();
    bool IsPlayingMusic(NamespaceID musicID);
    void SetPlayingMusic(NamespaceID? musicID);
    float GetMusicVolume();
    void SetMusicVolume(float volume);
    float GetSubtrackWeight();
    void SetSubtrackWeight(float weight);
}
