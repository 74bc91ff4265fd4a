using Lumo.Platform.Sounds;

namespace Lumo.Platform.Tests.Sounds;

public class AudioOutputTests
{
    [Fact]
    public void SoundsTakeTheirTimeWithOrWithoutADevice()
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
}
