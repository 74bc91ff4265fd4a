using Lumo.Platform.Sounds;
using static SDL.SDL3;

namespace Lumo.Platform.Tests.Sounds;

[Collection(nameof(AudioOutputTests))]
public class AudioOutputTests
{
    [Fact]
    public void Sounds_take_their_time_with_or_without_a_device()
    {
        var mixer = new AudioMixer();
        using var output = new AudioOutput(mixer);
        var voice = new AudioVoice(mixer) { Clip = new("quiet", 1, new short[4410]) };
        voice.Play();
        for (var i = 0; i < 500 && voice.IsPlaying; i++)
        {
            Thread.Sleep(10);
            output.Update(0.01f);
        }
        Assert.False(voice.IsPlaying);
    }

    [Fact]
    public void A_sound_goes_on_while_the_card_is_away()
    {
        SDL_SetHint(SDL_HINT_AUDIO_DRIVER, "dummy"u8);
        var mixer = new AudioMixer();
        using var output = new AudioOutput(mixer);
        Assert.True(output.HasDevice);
        var voice = new AudioVoice(mixer) { Clip = new("long", 1, new short[AudioClip.RATE * 60]) };
        voice.Play();

        // The second card of two goes last.
        output.ChangeCards(true);
        Assert.Single(LogLines.About("sound card", () =>
        {
            output.ChangeCards(false);
            output.ChangeCards(false);
        }));
        var heard = voice.TimeSamples;
        for (var i = 0; i < 20; i++)
            output.Update(0.1f);
        Assert.Equal(heard + AudioClip.RATE * 2, voice.TimeSamples, 2.0);

        output.ChangeCards(true);
        Assert.True(output.HasDevice);
        heard = voice.TimeSamples;
        Assert.True(SpinWait.SpinUntil(() => voice.TimeSamples > heard, TimeSpan.FromSeconds(10)));
    }
}
