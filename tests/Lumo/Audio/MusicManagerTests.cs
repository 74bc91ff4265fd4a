using Lumo.Platform.Sounds;

namespace Lumo.Tests.Audio;

public sealed class MusicManagerTests : IDisposable
{
    private static readonly NamespaceID day = new("lumo", "day");

    private readonly RunningGame game = new(
        ("musics/day.xml", """
            <music tempo="120" steps="1" beats="4">
              <instrument name="bell"><tone volume="0.5 0.1:0" /></instrument>
              <part play="bell" track="main">a4 . a4 . |</part>
              <part play="bell" track="sub">e4 . e4 . |</part>
            </music>
            """),
        ("metas/musics.xml", """
            <musics>
              <music id="day"><track main="musics/day/main" sub="musics/day/sub" /></music>
              <music id="alone"><track main="musics/day/main" /></music>
            </musics>
            """));

    private MusicManager Music => game.Main.MusicManager;

    public void Dispose() => game.Dispose();

    [Fact]
    public void Tracks_share_the_weight_unless_one_is_alone()
    {
        Music.SetTrackWeight(0.5f);
        Music.Play(day);
        Assert.Equal((-6.02f, -6.02f), Levels());
        Music.Play(new("lumo", "alone"));
        Assert.Equal((0, -80), Levels());
        Music.Play(new("lumo", "nothing"));
        Assert.Equal("lumo:alone", $"{Music.GetCurrentMusicID()}");
    }

    [Fact]
    public void The_place_in_the_music_stays_inside_of_it()
    {
        Music.SetPlayingMusic(day);
        Music.Time = 100000;
        Assert.InRange(Music.GetNormalizedMusicTime(), 0.99f, 1);
        Music.SetNormalizedMusicTime(0.5f);
        Assert.Equal(0.5f, Music.GetNormalizedMusicTime(), 3);
    }

    [Fact]
    public void A_fade_reaches_the_mixer()
    {
        Music.SetVolume(1);
        Music.StartFade(0, 1);
        game.Tree.Update(0.5f);
        Assert.Equal(-6.02f, AudioMixer.Main.GetLevel("FadeVolume"), 2);
        game.Tree.Update(0.5f);
        Assert.Equal(-80, AudioMixer.Main.GetLevel("FadeVolume"));
        Music.SetVolume(1);
    }

    private static (float Main, float Sub) Levels() =>
        (MathF.Round(AudioMixer.Main.GetLevel("MainWeight"), 2), MathF.Round(AudioMixer.Main.GetLevel("SubWeight"), 2));
}
