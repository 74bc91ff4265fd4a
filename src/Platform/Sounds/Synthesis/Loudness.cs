namespace Lumo.Platform.Sounds.Synthesis;

/// <summary>Brings all sounds to one loudness, so that their authors need not mind.</summary>
internal static class Loudness
{
    private const int WINDOW = AudioClip.RATE / 10;
    private const float BEND = 0.6f;
    private const float MOST = 0.85f;

    /// <summary>The loudest tenth of a second, in decibels below full scale, weighted as ears do.</summary>
    public static float Measure(ReadOnlySpan<float> samples, int channels)
    {
        var squares = GetSquares(samples, channels);
        var loudest = 0.0;
        for (var i = 0; i < squares.Length; i++)
            loudest = Math.Max(loudest, squares.Skip(i).Take(4).Sum());
        return ToDecibels(loudest / (WINDOW * channels));
    }

    /// <summary>How loud it is on the whole: by that one turns a piece of music up or down.</summary>
    public static float MeasureMean(ReadOnlySpan<float> samples, int channels) => ToDecibels(GetSquares(samples, channels).Sum() / samples.Length);

    // For each quarter of a window.
    private static double[] GetSquares(ReadOnlySpan<float> samples, int channels)
    {
        Span<Filter> deep = stackalloc Filter[2], bright = stackalloc Filter[2];
        for (var c = 0; c < channels; c++)
        {
            deep[c].Tune(120, 0.7f);
            bright[c].Tune(1600, 0.7f);
        }
        var window = WINDOW * channels;
        var squares = new double[samples.Length / (window / 4) + 1];
        for (var i = 0; i < samples.Length; i++)
        {
            var c = i % channels;
            var sample = deep[c].Next(samples[i]).High;
            sample += 0.5f * bright[c].Next(sample).High;
            squares[i / (window / 4)] += sample * sample;
        }
        return squares;
    }

    private static float ToDecibels(double power) => 10 * (float)Math.Log10(power + 1e-12);

    /// <summary>What to multiply with to come from one loudness to another without more than a little rounding of the peaks.</summary>
    public static float GainTo(float decibels, float measured, ReadOnlySpan<float> samples)
    {
        var peak = 1e-6f;
        foreach (var sample in samples)
            peak = Math.Max(peak, Math.Abs(sample));
        return Math.Min(MathF.Pow(10, (decibels - measured) / 20), 1.3f / peak);
    }

    public static short[] ToRecording(ReadOnlySpan<float> samples, float gain)
    {
        var data = new short[samples.Length];
        for (var i = 0; i < data.Length; i++)
            data[i] = (short)MathF.Round(Round(samples[i] * gain) * short.MaxValue);
        return data;
    }

    private static float Round(float sample)
    {
        var size = Math.Abs(sample);
        return size <= BEND ? sample : MathF.CopySign(BEND + (MOST - BEND) * MathF.Tanh((size - BEND) / (MOST - BEND)), sample);
    }
}
