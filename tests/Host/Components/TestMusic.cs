namespace Lumo.Host.Components;

public class TestMusic(LevelEngine level) : TestComponent(level, "music"), IMusicComponent
{
    private float volume = 1;
    private float subtrackWeight;

    public NamespaceID? Playing { get; private set; }

    public void Play(NamespaceID musicID) => Playing = musicID;
    public void Stop() => Playing = null;
    public bool IsPlayingMusic(NamespaceID musicID) => Playing == musicID;
    public void SetPlayingMusic(NamespaceID? musicID) => Playing = musicID;
    public float GetMusicVolume() => volume;
    public void SetMusicVolume(float volume) => this.volume = volume;
    public float GetSubtrackWeight() => subtrackWeight;
    public void SetSubtrackWeight(float weight) => subtrackWeight = weight;
}
