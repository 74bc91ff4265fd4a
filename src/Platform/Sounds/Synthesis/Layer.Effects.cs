namespace Lumo.Platform.Sounds.Synthesis;

internal abstract partial class Layer
{
    // Filters follow their curves in steps too small to hear.
    private const int STEP = 32;

    private Curve? low, high, band, vowel;
    private float resonance, drive, tremolo, tremoloRate;

    private void ReadEffects(Attributes read)
    {
        low = read.Pitch("low");
        high = read.Pitch("high");
        band = read.Pitch("band");
        resonance = read.Number("resonance", 0.7f, 0.1f, 60);
        vowel = read.Curve("vowel", CurveShape.Straight, Vowels.TryParse, "vowels, like \"o 0.3:a\"");
        drive = read.Number("drive", 0, 0, 50);
        tremolo = read.Number("tremolo", 0, 0, 1);
        tremoloRate = read.Number("tremolorate", 6, 0.05f, 200);
    }

    private void ApplyEffects(Span<float> buffer)
    {
        if (vowel is not null)
            Vowels.Apply(buffer, vowel);
        Sweep(buffer, low, static parts => parts.Low);
        Sweep(buffer, high, static parts => parts.High);
        Sweep(buffer, band, static parts => parts.Band);
        if (drive > 0)
        {
            foreach (ref var sample in buffer)
                sample = MathF.Tanh(sample * (1 + drive)) / MathF.Tanh(1 + drive);
        }
        if (tremolo > 0)
        {
            for (var i = 0; i < buffer.Length; i++)
                buffer[i] *= 1 - tremolo * (0.5f - 0.5f * MathF.Cos(i * tremoloRate * MathF.Tau / AudioClip.RATE));
        }
    }

    private void Sweep(Span<float> buffer, Curve? hertz, Func<(float Low, float Band, float High), float> pick)
    {
        if (hertz is null)
            return;
        var filter = new Filter();
        for (var i = 0; i < buffer.Length; i++)
        {
            if (i % STEP == 0)
                filter.Tune(hertz.At(i / (float)AudioClip.RATE), resonance);
            buffer[i] = pick(filter.Next(buffer[i]));
        }
    }
}
