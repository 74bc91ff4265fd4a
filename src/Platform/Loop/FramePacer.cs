using System.Diagnostics;
using Lumo.Platform.Routines;
using static SDL.SDL3;

namespace Lumo.Platform.Loop;

/// <summary>Measures the frames, and waits between them so that they come evenly.</summary>
internal sealed class FramePacer
{
    // After a long stop, such as a moved window, the game goes on where it was.
    private const double LONGEST = 0.25;

    // How much later than it was told a thread may wake up.
    private const double OVERSLEEP = 0.002;

    private readonly Stopwatch clock = Stopwatch.StartNew();
    private double last;
    private double next;

    /// <summary>Seconds since the last frame.</summary>
    public float Measure()
    {
        var now = clock.Elapsed.TotalSeconds;
        var passed = Math.Min(now - last, LONGEST);
        last = now;
        return (float)passed;
    }

    /// <summary>Waits for the next frame's turn. Tasks go on meanwhile: loading takes many small steps, which need not wait for a frame each.</summary>
    public void Wait(float framesASecond, MainThread? tasks = null)
    {
        var now = clock.Elapsed.TotalSeconds;
        // Being late once must not make the next frames hurry.
        next = Math.Max(next + 1 / framesASecond, now - 1 / framesASecond);
        while (tasks is not null && next - now > OVERSLEEP && tasks.WaitForCall(TimeSpan.FromSeconds(next - now - OVERSLEEP)))
        {
            tasks.Run();
            now = clock.Elapsed.TotalSeconds;
        }
        now = clock.Elapsed.TotalSeconds;
        if (next > now)
            SDL_DelayPrecise((ulong)((next - now) * 1e9));
    }
}
