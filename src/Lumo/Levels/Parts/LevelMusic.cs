using Lumo.Platform.Scenes;
using Lumo.Platform.Templates;

namespace Lumo.Levels.Parts;

/// <summary>The music of the level. It goes on where it was when the level does.</summary>
public sealed class LevelMusic : LevelControllerPart
{
    /// <summary>One of the two listens: the other hears everything as through a wall.</summary>
    public SceneObject? normalAudioListener;
    public SceneObject? lowQualityAudioListener;

    /// <summary>Setting it starts the piece, and nothing stops the music.</summary>
    [NotAuthored]
    public NamespaceID? CurrentMusic
    {
        get => Main.MusicManager.GetCurrentMusicID();
        set
        {
            if (NamespaceID.IsValid(value))
                Main.MusicManager.Play(value);
            else
                Main.MusicManager.Stop();
        }
    }

    [NotAuthored]
    public float MusicTime { get => Main.MusicManager.Time; set => Main.MusicManager.Time = value; }

    [NotAuthored]
    public float MusicVolume { get => Main.MusicManager.GetVolume(); set => Main.MusicManager.SetVolume(value); }

    [NotAuthored]
    public float MusicTrackWeight { get => Main.MusicManager.GetTrackWeight(); set => Main.MusicManager.SetTrackWeight(value); }

    public override void Init(LevelController controller)
    {
        base.Init(controller);
        controller.OnSave += WriteToSerializable_Audio;
        controller.OnLoad += ReadFromSerializable_Audio;
    }

    public override void PostLevelStart() => StartGame_Audio();

    public void SetMusicLowQuality(bool lowQuality)
    {
        normalAudioListener?.Active = !lowQuality;
        lowQualityAudioListener?.Active = lowQuality;
    }

    private void StartGame_Audio()
    {
        if (Level.GetMusicID() is not { } music || !NamespaceID.IsValid(music))
            return;
        Main.MusicManager.Play(music);
        MusicTime = 0;
        MusicTrackWeight = 0;
    }

    private void WriteToSerializable_Audio(SerializableLevelController seri)
    {
        seri.musicID = CurrentMusic;
        seri.musicTime = MusicTime;
        seri.musicVolume = MusicVolume;
        seri.musicTrackWeight = MusicTrackWeight;
    }

    private void ReadFromSerializable_Audio(SerializableLevelController seri)
    {
        CurrentMusic = seri.musicID;
        MusicTime = seri.musicTime;
        MusicVolume = seri.musicVolume;
        MusicTrackWeight = seri.musicTrackWeight;
    }
}
