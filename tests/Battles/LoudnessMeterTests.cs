namespace Lumo.Battles.Tests;

/// <summary>What every meter of this kind has to tell of a plain tone.</summary>
public class LoudnessMeterTests
{
    private const int RATE = LoudnessMeter.STEP * 10;

    [Fact]
    public void A_tone_is_as_loud_as_it_is_strong_whatever_is_quiet_around_it()
    {
        var meter = new LoudnessMeter();
        Play(meter, -23, 20, 1000, 0);
        Assert.Equal(-23, meter.MeasureAll(), 0.1);
        Play(meter, -36, 10, 1000, 0);
        Play(meter, -90, 60, 1000, 0);
        Assert.Equal(-23, meter.MeasureAll(), 0.1);
    }

    [Fact]
    public void Its_peak_is_found_between_the_samples()
    {
        var meter = new LoudnessMeter();
        Play(meter, -6, 1, RATE / 4, Math.PI / 4);
        Assert.InRange(meter.TruePeak, -6.4, -5.8);
    }

    private static void Play(LoudnessMeter meter, double decibels, int seconds, double frequency, double phase)
    {
        var samples = new float[seconds * RATE * 2];
        for (var i = 0; i < samples.Length; i++)
            samples[i] = (float)(Math.Pow(10, decibels / 20) * Math.Sin(Math.Tau * frequency * (i / 2) / RATE + phase));
        meter.Add(samples);
    }
}
