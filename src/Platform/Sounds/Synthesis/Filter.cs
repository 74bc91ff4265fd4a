namespace Lumo.Platform.Sounds.Synthesis;

/// <summary>Lets the lows, the highs or a band through; its frequency may move.</summary>
internal struct Filter
{
    private float first, second;
    private float g, k, a;

    public void Tune(float hertz, float resonance)
    {
        g = MathF.Tan(MathF.PI * Math.Clamp(hertz, 10, AudioClip.RATE * 0.45f) / AudioClip.RATE);
        k = 1 / Math.Max(0.1f, resonance);
        a = 1 / (1 + g * (g + k));
    }

    /// <summary>The three parts of the next sample. The band keeps the strength of its own frequency.</summary>
    public (float Low, float Band, float High) Next(float sample)
    {
        var v3 = sample - second;
        var band = a * first + a * g * v3;
        var low = second + g * band;
        first = 2 * band - first;
        second = 2 * low - second;
        return (low, band * k, sample - k * band - low);
    }
}
