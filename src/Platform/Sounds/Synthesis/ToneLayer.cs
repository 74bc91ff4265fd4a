/*
 * Adds up one or more detuned voices of a basic wave. For each sample Fill works out the pitch and
 * the part of a cycle it advances, lets a second sine push the phase if asked to, and has Shape
 * turn the phase into a value. Phases count in cycles from 0 to 1, and Wrap brings them back into
 * that range.
 */
namespace Lumo.Platform.Sounds.Synthesis;

internal enum Wave
{
    Sine,
    Triangle,
    Saw,
    Square,

    /// <summary>A narrow square, thin and nasal.</summary>
    Pulse,
}

/// <summary>A steady wave, whose pitch may glide, tremble and be bent by a second wave.</summary>
internal sealed class ToneLayer : Layer
{
    private readonly Wave wave;
    private readonly Curve? pitch, bend, depth;
    private readonly float tune, vibrato, vibratoRate, ratio, spread;
    private readonly int voices;

    public ToneLayer(Attributes read) : base(read)
    {
        wave = read.Choice("wave", Wave.Sine);
        pitch = read.Pitch("pitch");
        bend = read.Curve("bend");
        tune = read.Number("tune", 0, -60, 60);
        vibrato = read.Number("vibrato", 0, 0, 24);
        vibratoRate = read.Number("vibratorate", 5.5f, 0.05f, 200);
        ratio = read.Number("fm", 0, 0, 40);
        depth = read.Curve("depth", CurveShape.Ringing);
        // The cast drops fractions, so 2.9 gives two voices.
        voices = (int)read.Number("unison", 1, 1, 9);
        spread = read.Number("spread", 0.12f, 0, 12);
        read.End();
    }

    protected override void Fill(Span<float> buffer, float? note, float held, Noise noise)
    {
        for (var voice = 0; voice < voices; voice++)
        {
            // Spreads the voices evenly to both sides: three voices at 0.12 get -0.12, 0 and 0.12
            // semitones. A single voice is left out, as it would divide by zero.
            var detune = voices == 1 ? 0 : spread * (2f * voice / (voices - 1) - 1);
            var (phase, second) = (voices == 1 ? 0 : (noise.Next() + 1) / 2, 0f);
            for (var i = 0; i < buffer.Length; i++)
            {
                var t = i / (float)AudioClip.RATE;
                var semitones = tune + detune + (bend?.At(t) ?? 0);
                if (vibrato > 0)
                    semitones += vibrato * MathF.Sin(t * vibratoRate * MathF.Tau);
                // A pitch of the layer's own goes before the note that is played.
                var hertz = pitch?.At(t) ?? note ?? 440;
                if (semitones != 0)
                    hertz *= MathF.Pow(2, semitones / 12);
                // Staying below half a cycle keeps the tone under half the sample rate, and the
                // two ranges in Corner apart.
                var step = Math.Min(0.45f, hertz / AudioClip.RATE);
                var bent = phase;
                if (ratio > 0)
                {
                    second = Wrap(second + step * ratio);
                    // The depth is in radians, hence the division. Only bent is pushed; phase runs
                    // on evenly, so the bending does not add up from sample to sample.
                    bent = Wrap(phase + MathF.Sin(second * MathF.Tau) * (depth?.At(t) ?? 1) / MathF.Tau);
                }
                // Dividing by the root keeps the power of many voices near that of one: each of
                // four is halved.
                buffer[i] += Shape(bent, step) / MathF.Sqrt(voices);
                phase = Wrap(phase + step);
            }
        }
    }

    /// <summary>
    /// The triangle is shifted by a quarter so that it starts at 0 and rises, as the sine does. A
    /// pulse of width 0.18 averages 0.18 - 0.82 = -0.64, and adding 0.64 takes that offset away.
    /// </summary>
    private float Shape(float phase, float step) => wave switch
    {
        Wave.Triangle => 1 - 4 * MathF.Abs(Wrap(phase + 0.25f) - 0.5f),
        Wave.Saw => 0.6f * (2 * phase - 1 - Corner(phase, step)),
        Wave.Square => 0.5f * Pulse(phase, 0.5f, step),
        Wave.Pulse => 0.5f * (Pulse(phase, 0.18f, step) + 0.64f),
        _ => MathF.Sin(phase * MathF.Tau),
    };

    /// <summary>
    /// The wave jumps up at 0 and down at width. The second Corner gets a phase moved so that the
    /// downward jump lies at 0 for it.
    /// </summary>
    private static float Pulse(float phase, float width, float step) =>
        (phase < width ? 1 : -1) + Corner(phase, step) - Corner(Wrap(phase + 1 - width), step);

    /// <summary>Rounds a jump at phase 0 over two samples, so that high notes do not rasp.</summary>
    private static float Corner(float phase, float step)
    {
        // Right after an upward jump this adds -1 to a value of 1, right before it 1 to a value of
        // -1, so both sides meet at 0.
        if (phase < step)
        {
            var t = phase / step;
            return t + t - t * t - 1;
        }
        if (phase > 1 - step)
        {
            var t = (phase - 1) / step;
            return t * t + t + t + 1;
        }
        return 0;
    }

    /// <summary>
    /// Floor goes down for negative numbers as well: -0.25 becomes 0.75.
    /// </summary>
    private static float Wrap(float phase) => phase - MathF.Floor(phase);
}
