namespace Lumo.Vanilla.GameContent.Buffs;

// Most buffs end by themselves, by a counter or by a timer among their properties.
internal static class BuffTiming
{
    /// <summary>Counts down by a tick and gives what is left.</summary>
    public static int CountDown(this Buff buff, PropertyMeta<int> timeout)
    {
        var remaining = buff.GetProperty(timeout) - 1;
        buff.SetProperty(timeout, remaining);
        return remaining;
    }

    /// <summary>Runs the timer by a tick; once it is over, or missing, the buff goes.</summary>
    public static bool RunTimerOrRemove(this Buff buff, PropertyMeta<FrameTimer> timer)
    {
        if (!buff.GetProperty(timer).RunToExpiredOrNull())
            return true;
        buff.Remove();
        return false;
    }

    /// <summary>Makes the timer last at least so long.</summary>
    public static void LengthenTimer(this Buff buff, PropertyMeta<FrameTimer> timer, int frames)
    {
        if (buff.GetProperty(timer) is { } existing && existing.Frame < frames)
            existing.ResetTime(frames);
    }
}
