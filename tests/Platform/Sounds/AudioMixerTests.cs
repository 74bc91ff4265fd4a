using Lumo.Platform.Sounds;

namespace Lumo.Platform.Tests.Sounds;

public class AudioMixerTests
{
    private readonly AudioMixer mixer = new();

    // A clip whose every sample tells its place.
    private static AudioClip Ramp(int samples, int direction = 1) =>
        new("ramp", 1, [.. Enumerable.Range(0, samples).Select(i => (short)(i * direction))]);

    private float[] Pull(int frames)
    {
        var samples = new float[frames * 2];
        mixer.Render(samples);
        return samples;
    }

    private AudioVoice Play(AudioClip clip, MixerGroup? group = null)
    {
        var voice = new AudioVoice(mixer, group);
        voice.Clip = clip;
        voice.Play();
        return voice;
    }

    [Fact]
    public void A_clip_comes_out_as_it_is_and_ends()
    {
        var voice = Play(Ramp(1000));
        var heard = Pull(700);
        for (var i = 0; i < 700; i++)
            Assert.Equal(i / 32768f, heard[i * 2 + 1], 6);
        Assert.Equal(700, voice.TimeSamples);
        Assert.True(voice.IsPlaying);
        Pull(512);
        Assert.False(voice.IsPlaying);
        Assert.All(Pull(100), s => Assert.Equal(0, s));
    }

    [Theory]
    [InlineData(1, 0, 0, 1, 1)]
    [InlineData(0.5f, 0, 0, 0.5f, 0.5f)]
    [InlineData(1, -1, 0, 1.4142f, 0)]
    [InlineData(1, 0, -6.0206f, 0.5f, 0.5f)]
    [InlineData(1, 0, -80, 0, 0)]
    public void Volume_pan_and_levels_multiply(float volume, float pan, float decibels, float left, float right)
    {
        var voice = new AudioVoice(mixer);
        (voice.Clip, voice.Volume, voice.Pan) = (new("flat", 1, Enumerable.Repeat((short)8192, 600).ToArray()), volume, pan);
        mixer.SetLevel("SoundVolume", decibels);
        voice.Play();
        var heard = Pull(600);
        Assert.Equal(left * 0.25f, heard[1000], 3);
        Assert.Equal(right * 0.25f, heard[1001], 3);
    }

    [Fact]
    public void Pitch_moves_the_clip_faster()
    {
        var voice = Play(Ramp(4000));
        voice.Pitch = 1.5f;
        var heard = Pull(256);
        Assert.Equal(100 * 1.5f / 32768, heard[200], 5);
        Assert.Equal(384, voice.TimeSamples);
    }

    [Fact]
    public void Two_tracks_stay_together_to_the_sample()
    {
        // What one track adds the other takes away: any difference in time is heard.
        var main = Play(Ramp(20000), mixer.MainTrack);
        main.Loop = true;
        Pull(300);
        var sub = new AudioVoice(mixer, mixer.SubTrack);
        (sub.Clip, sub.Loop, sub.Leader) = (Ramp(20000, -1), true, main);
        sub.Play();
        Pull(256);
        AssertSilent(Pull(5000));
        main.Time = 0.3f;
        Pull(256);
        AssertSilent(Pull(9000));
        Assert.Equal(main.TimeSamples, sub.TimeSamples);

        mixer.SetLevel("SubWeight", -80);
        Pull(256);
        var place = main.TimeSamples;
        Assert.Equal(place / 32768f, Pull(1)[0], 4);
    }

    [Fact]
    public void Seeking_works_at_rest_too()
    {
        var voice = new AudioVoice(mixer);
        voice.Clip = Ramp(30000);
        voice.Time = 0.25f;
        Assert.Equal(11025, voice.TimeSamples);
        voice.Play();
        Pull(256);
        Assert.Equal((11025 + 256) / 32768f, Pull(1)[0], 4);
        voice.Pause();
        var place = voice.TimeSamples;
        Pull(1000);
        Assert.Equal(place, voice.TimeSamples);
        voice.Resume();
        Pull(10);
        Assert.Equal(place + 10, voice.TimeSamples);
    }

    [Fact]
    public void Cutting_a_sound_off_does_not_click()
    {
        var voice = Play(new("flat", 1, Enumerable.Repeat((short)16384, 9000).ToArray()));
        var last = Pull(500)[^1];
        foreach (var change in new[] { voice.Pause, voice.Resume, voice.Stop })
        {
            change();
            var heard = Pull(512);
            for (var i = 1; i < heard.Length; i += 2)
            {
                Assert.InRange(heard[i] - last, -0.01f, 0.01f);
                last = heard[i];
            }
        }
        Assert.Equal(0, last);
    }

    [Fact]
    public void The_most_urgent_are_heard_in_a_crowd()
    {
        var quiet = new AudioClip("quiet", 1, new short[9000]);
        for (var i = 0; i < 60; i++)
            Play(quiet).Priority = 10;
        var flat = new AudioClip("flat", 1, Enumerable.Repeat((short)8192, 9000).ToArray());
        var voice = Play(flat);
        Assert.Equal(0, Pull(256)[100]);
        Assert.Equal(256, voice.TimeSamples);
        voice.Priority = 0;
        Pull(256);
        Assert.Equal(0.25f, Pull(256)[100], 3);
    }

    [Fact]
    public void Others_step_back_for_a_warning()
    {
        Play(new("flat", 1, Enumerable.Repeat((short)8192, 60000).ToArray()));
        Assert.Equal(0.25f, Pull(256)[100], 3);
        var warning = Play(new("quiet", 1, new short[9000]));
        warning.Priority = AudioMixer.WARNING;
        Assert.Equal(0.125f, Pull(8000)[^1], 3);
        Assert.Equal(0.25f, Pull(40000)[^1], 3);

        // The most urgent one that goes round is the music.
        warning.Loop = true;
        warning.Play();
        Assert.Equal(0.25f, Pull(8000)[^1], 3);
    }

    [Fact]
    public void Muffled_takes_the_highs_away()
    {
        var high = new AudioClip("high", 1, [.. Enumerable.Range(0, 40000).Select(i => (short)(10000 * Math.Sin(i * 0.8)))]);
        Play(high);
        Assert.True(Pull(4000).Max() > 0.29f);
        mixer.IsMuffled = true;
        Pull(8000);
        Assert.True(Pull(4000).Max() < 0.03f);
    }

    [Fact]
    public void Too_much_at_once_is_turned_down()
    {
        var loud = new AudioClip("loud", 1, [.. Enumerable.Range(0, 9000).Select(i => (short)(30000 * Math.Sin(i * 0.05)))]);
        for (var i = 0; i < 10; i++)
            Play(loud);
        Pull(1024);
        Assert.InRange(Pull(2000).Max(), 0.8f, 0.89f);
    }

    private static void AssertSilent(float[] samples) => Assert.All(samples, s => Assert.InRange(s, -1e-5f, 1e-5f));

    [Theory]
    [InlineData(0, 0.25f)]
    [InlineData(600, 0.375f)]
    [InlineData(2000, 0.5f)]
    public void Equal_sounds_that_start_together_do_not_add_up(int later, float loudness)
    {
        var clip = new AudioClip("flat", 1, Enumerable.Repeat((short)8192, 4000).ToArray());
        Play(clip);
        if (later > 0)
        {
            Pull(later);
            Play(clip);
        }
        Assert.Equal(loudness, Pull(600)[1000], 3);
    }

    [Fact]
    public void A_hundred_shots_at_once_are_turned_down_and_not_cut_off()
    {
        for (var i = 0; i < 100; i++)
            Play(new AudioClip("shot", 1, [.. Enumerable.Range(0, 4000).Select(sample => (short)(30000 * MathF.Sin(sample * (0.05f + i * 0.002f))))]));
        Assert.InRange(Pull(4000).Max(Math.Abs), 0.5f, 1);
    }
}
