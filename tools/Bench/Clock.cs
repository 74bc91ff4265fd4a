using System.Diagnostics;

namespace Lumo.Bench;

/// <summary>Times what repeats.</summary>
internal static class Clock
{
    /// <summary>The median of the rounds in milliseconds, once the code has warmed up.</summary>
    public static double Median(Action action, int rounds = 15, int warmup = 5)
    {
        for (var i = 0; i < warmup; i++)
            action();
        var times = new double[rounds];
        for (var i = 0; i < times.Length; i++)
            times[i] = Time(action);
        return times.Order().ElementAt(times.Length / 2);
    }

    /// <summary>Runs until the code is compiled for good, as it is after some minutes of play. The compiler works beside it, in two steps.</summary>
    public static void WarmUp(Action action)
    {
        for (var step = 0; step < 3; step++)
        {
            for (var i = 0; i < 35; i++)
                action();
            Thread.Sleep(300);
        }
    }

    /// <summary>Milliseconds.</summary>
    public static double Time(Action action)
    {
        var start = Stopwatch.GetTimestamp();
        action();
        return Stopwatch.GetElapsedTime(start).TotalMilliseconds;
    }
}
