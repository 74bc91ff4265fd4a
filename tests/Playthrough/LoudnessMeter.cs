using Lumo.Platform.Sounds;

namespace Lumo.Playthrough;

/// <summary>
/// How loud something is to people, as broadcasters measure it: what ears hardly notice counts less, and pauses count nothing. In LUFS,
/// which are decibels below full scale.
/// </summary>
public sealed class LoudnessMeter
{
    /// <summary>Frames of a step, a tenth of a second.</summary>
    public const int STEP = AudioClip.RATE / 10;

    private const int STEPS_A_BLOCK = 4;
    private const double SILENCE = -70;
    private const double QUIET = -10;
    private const int CHANNELS = 2;
    private const int FINER = 4;
    private const int TAPS = 12;

    private static readonly double[][] between = MakeInterpolation();

    private readonly Weighting[] weightings = [new(), new()];
    private readonly double[][] last = [new double[TAPS], new double[TAPS]];
    private readonly List<double> steps = [];
    private double power;
    private int frames;
    private double peak;

    /// <summary>The highest point of the wave, also between two samples, in decibels below full scale.</summary>
    public double TruePeak => 20 * Math.Log10(peak + 1e-9);

    public double Seconds => steps.Count / 10.0;

    /// <summary>Left and right in turns.</summary>
    public void Add(ReadOnlySpan<float> samples)
    {
        for (var i = 0; i < samples.Length; i += CHANNELS)
        {
            for (var channel = 0; channel < CHANNELS; channel++)
            {
                var sample = samples[i + channel];
                power += weightings[channel].Weigh(sample);
                NotePeak(last[channel], sample);
            }
            if (++frames < STEP)
                continue;
            steps.Add(power / STEP);
            (power, frames) = (0, 0);
        }
    }

    /// <summary>Of all that was heard, pauses and quiet passages left out.</summary>
    public double MeasureAll()
    {
        var blocks = Enumerable.Range(0, Math.Max(0, steps.Count - STEPS_A_BLOCK + 1))
            .Select(first => Mean(first, STEPS_A_BLOCK)).Where(static block => ToLoudness(block) > SILENCE).ToArray();
        if (blocks.Length == 0)
            return double.NegativeInfinity;
        var least = ToLoudness(blocks.Average()) + QUIET;
        return ToLoudness(blocks.Where(block => ToLoudness(block) > least).Average());
    }

    /// <summary>Of so many steps from one on, whatever is in them.</summary>
    public double Measure(int first, int count) => ToLoudness(Mean(first, Math.Min(count, steps.Count - first)));

    private double Mean(int first, int count) => count <= 0 ? 0 : steps.Skip(first).Take(count).Average();

    private static double ToLoudness(double power) => -0.691 + 10 * Math.Log10(power + 1e-12);

    private void NotePeak(double[] window, double sample)
    {
        Array.Copy(window, 1, window, 0, TAPS - 1);
        window[^1] = sample;
        foreach (var shares in between)
        {
            var value = 0.0;
            for (var i = 0; i < TAPS; i++)
                value += window[i] * shares[i];
            peak = Math.Max(peak, Math.Abs(value));
        }
    }

    // The wave that goes through the samples, at the first of two and at the quarters of the way to the next.
    private static double[][] MakeInterpolation() =>
    [
        .. Enumerable.Range(0, FINER).Select(static part =>
        {
            var shares = new double[TAPS];
            for (var i = 0; i < TAPS; i++)
            {
                var x = i - (TAPS / 2 - 1) - part / (double)FINER;
                shares[i] = (x == 0 ? 1 : Math.Sin(Math.PI * x) / (Math.PI * x)) * (0.5 + 0.5 * Math.Cos(Math.PI * x / (TAPS / 2 + 0.5)));
            }
            var sum = shares.Sum();
            return Array.ConvertAll(shares, share => share / sum);
        }),
    ];

    /// <summary>A head lifts what is high, and nobody minds what is very low.</summary>
    private sealed class Weighting
    {
        private readonly Stage head = Stage.Lift(1681.974450955533, 3.999843853973347, 0.7071752369554196);
        private readonly Stage bass = Stage.CutBelow(38.13547087602444, 0.5003270373238773);

        public double Weigh(double sample) => bass.Next(head.Next(sample)) is var heard ? heard * heard : 0;
    }

    private sealed class Stage(double b0, double b1, double b2, double a1, double a2)
    {
        private double first;
        private double second;

        public static Stage Lift(double frequency, double decibels, double quality)
        {
            var k = Math.Tan(Math.PI * frequency / AudioClip.RATE);
            var high = Math.Pow(10, decibels / 20);
            var middle = Math.Pow(high, 0.4996667741545416);
            var a0 = 1 + k / quality + k * k;
            return new((high + middle * k / quality + k * k) / a0, 2 * (k * k - high) / a0, (high - middle * k / quality + k * k) / a0,
                2 * (k * k - 1) / a0, (1 - k / quality + k * k) / a0);
        }

        public static Stage CutBelow(double frequency, double quality)
        {
            var k = Math.Tan(Math.PI * frequency / AudioClip.RATE);
            var a0 = 1 + k / quality + k * k;
            return new(1, -2, 1, 2 * (k * k - 1) / a0, (1 - k / quality + k * k) / a0);
        }

        public double Next(double sample)
        {
            var result = b0 * sample + first;
            first = b1 * sample - a1 * result + second;
            second = b2 * sample - a2 * result;
            return result;
        }
    }
}
