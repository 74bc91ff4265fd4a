namespace Lumo.Tests.Audio;

public sealed class SoundManagerTests : IDisposable
{
    private static readonly NamespaceID hit = new("lumo", "hit");
    private static readonly NamespaceID fire = new("lumo", "fire");

    private readonly RunningGame game = new(
        ("sounds/hit.xml", "<sound><tone pitch=\"440\" volume=\"0.5 0.04:0\"/></sound>"),
        ("metas/sounds.xml", """
            <sounds>
              <sound name="hit" maxCount="2"><sample path="sounds/hit" /></sound>
              <sound name="fire" loopPitchStart="1" loopPitchEnd="2" loopVolume="0.8"><sample path="sounds/hit" /></sound>
              <sound name="silent"><sample path="sounds/nothing" /></sound>
            </sounds>
            """));

    private SoundManager Sounds => game.Main.SoundManager;

    public void Dispose() => game.Dispose();

    [Fact]
    public void A_sound_that_plays_too_often_ends_its_oldest_self()
    {
        var played = Enumerable.Range(0, 3).Select(_ => Sounds.Play2D(hit, 1.5f)).ToArray();
        Assert.Equal([true, false, false], played.Select(source => source!.IsDestroyed));
        Assert.Equal(1.5f, played[2]!.Pitch);

        foreach (var source in played)
            source!.Stop();
        Assert.True(Sounds.IsPlaying(hit));
        game.Tree.Update(0.1f);
        Assert.False(Sounds.IsPlaying(hit));
    }

    [Fact]
    public void A_loop_goes_on_until_it_is_stopped_and_follows_its_intensity()
    {
        Assert.Equal((true, false), (Sounds.PlayLoopSound(fire), Sounds.PlayLoopSound(fire)));
        Sounds.SetLoopSoundIntensity(fire, 0.5f);
        var source = game.Main.Object.GetAllInChildren<SoundSource>().Single();
        Assert.Equal((0.4f, 1.5f), (source.player.Volume, source.player.Pitch));

        Assert.Equal(0, source.player.SpatialBlend);
        Sounds.SetLoopSoundPosition(fire, new Vector3(3, 0, 0));
        Assert.Equal(1, source.player.SpatialBlend);

        Sounds.StartFadeLoopSound(fire, 0, 1);
        game.Tree.Update(0.5f);
        Assert.Equal(0.2f, source.player.Volume);
        Assert.Equal((true, false), (Sounds.StopLoopSound(fire), Sounds.StopLoopSound(fire)));
        Assert.Equal(-1, Sounds.GetLoopSoundIntensity(fire));
    }

    [Theory]
    [InlineData("nowhere"), InlineData("silent")]
    public void What_cannot_be_heard_is_passed_over(string name)
    {
        var id = new NamespaceID("lumo", name);
        Assert.Null(Sounds.Play2D(id));
        Assert.False(Sounds.PlayLoopSound(id));
    }
}
