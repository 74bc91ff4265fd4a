using Lumo.Platform.Sounds;

namespace Lumo.Bench.Sounds;

/// <summary>What a player must not miss, and at which tenth of a second it began.</summary>
internal sealed record Warning(NamespaceID Sound, int Start, AudioClip Clip, float Pitch, float Volume)
{
    /// <summary>By then everybody has heard it.</summary>
    private const int LONGEST = 30;
    private const int MOMENT = 4;

    /// <summary>In tenths of a second.</summary>
    public int Length => Math.Clamp((int)(Clip.Length / Pitch * 10), MOMENT, LONGEST);

    /// <summary>How loud it is by itself where it is loudest: some only rise to what they have to say.</summary>
    public double Measure()
    {
        var mixer = new AudioMixer();
        var voice = new AudioVoice(mixer) { Clip = Clip, Pitch = Pitch, Volume = Volume };
        voice.Play();
        var samples = new float[LoudnessMeter.STEP * 2 * Length];
        mixer.Render(samples);
        var meter = new LoudnessMeter();
        meter.Add(samples);
        return Enumerable.Range(0, Length - MOMENT + 1).Max(first => meter.Measure(first, MOMENT));
    }
}
