namespace Lumo.Foundation.Timing;

/// <summary>Frame timers in seconds.</summary>
public static class TimerHelper
{
    public static FrameTimer NewSecondTimer(float seconds) => new(Ticks.FromSeconds(seconds));

    public static float GetMaxSeconds(this FrameTimer timer) => Ticks.ToSeconds(timer.MaxFrame);

    /// <summary>Sets the time left, to the fraction of a tick; the timer's length stays.</summary>
    public static void SetSeconds(this FrameTimer timer, float seconds)
    {
        var ticks = Ticks.GetTPS() * seconds;
        var whole = MathF.Ceiling(ticks);
        timer.Frame = (int)whole;
        timer.FrameFraction = (int)MathF.Floor((whole - ticks) * timer.Precision);
    }

    public static void ResetSeconds(this FrameTimer timer, float seconds) => timer.ResetTime(Ticks.FromSeconds(seconds));
    public static bool PassedSeconds(this FrameTimer timer, float seconds) => timer.PassedFrame(Ticks.FromSeconds(seconds));
    public static bool PassedSecondsFromMax(this FrameTimer timer, float seconds) => timer.PassedFrameFromMax(Ticks.FromSeconds(seconds));
    public static bool PassedIntervalSeconds(this FrameTimer timer, float seconds) => timer.PassedInterval(Ticks.FromSeconds(seconds));

    public static bool RunToExpiredOrNull(this FrameTimer? timer, float speed = 1) => timer is null || timer.RunToExpired(speed);
    public static bool RunToExpiredAndNotNull(this FrameTimer? timer, float speed = 1) => timer is not null && timer.RunToExpired(speed);

    /// <summary>The multiples of the interval (in ticks) that the last run came to or passed, from the highest down to 0.</summary>
    public static PassedFrames IteratePassedFrames(this FrameTimer timer, float interval) => new(timer, interval);
}
