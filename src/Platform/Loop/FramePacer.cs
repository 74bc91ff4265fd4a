using System.Diagnostics;
using static SDL.SDL3;

namespace Lumo.Platform.Loop;

/// <summary>Measures the frames, and waits between them so that they come evenly.</summary>
internal sealed class FramePacer
{
    // After a long stop, such as a moved window, the game goes on where it was.
    private const double Longest = 0.25;

    private readonly Stopwatch clock = Stopwatch.StartNew();
    private double last;
    private double next;

    /// <summary>Seconds since the last frame.</summary>
    public float Measure()
    {
        var now = clock.Elapsed.TotalSeconds;
        var passed = Math.Min(now - last, Longest);
        last = now;
        return (float)passed;
    }

    public void Wait(float framesASecond)
    {
        var now = clock.Elapsed.TotalSeconds;
        // Being late once must not make the next frames hurry.
        next = Math.Max(next + 1 / framesASecond, now - 1 / framesASecond);
        if (next > now)
            SDL_DelayPrecise((ulong)((next - now) * 1e9));
    }
}
