namespace Lumo.Foundation.Timing;

/// <summary>
/// Counts down in ticks, at any speed. It knows where it stood before its last run, so that its owner can ask which marks that run
/// passed.
/// </summary>
/// <remarks>Saves carry the six properties by name. The time left is <c>Frame - FrameFraction / Precision</c> ticks.</remarks>
public class FrameTimer : Timer, ICloneable
{
    public const int DEFAULT_PRECISION = 2048;

    public FrameTimer()
    {
    }

    public FrameTimer(int time, int precision = DEFAULT_PRECISION)
    {
        MaxFrame = time;
        LastFrame = time;
        Frame = time;
        Precision = precision;
    }

    public int MaxFrame { get; set; }
    public int LastFrame { get; set; }
    public int LastFrameFraction { get; set; }
    public int Frame { get; set; }

    /// <summary>The part of the current tick that has passed already, in units of 1 / <see cref="Precision"/>.</summary>
    public int FrameFraction { get; set; }
    public int Precision { get; private set; } = DEFAULT_PRECISION;

    public override bool Expired => Frame < 1;

    public override void Run(float speed)
    {
        LastFrame = Frame;
        LastFrameFraction = FrameFraction;
        if (Expired)
            return;
        var whole = (int)speed;
        Frame -= whole;
        var rest = speed - whole;
        if (!(rest > 0))
            return;
        FrameFraction += (int)MathF.Floor(rest * Precision);
        if (FrameFraction >= Precision)
        {
            Frame--;
            FrameFraction -= Precision;
        }
    }

    public override void Stop()
    {
        Frame = 0;
        FrameFraction = 0;
        LastFrame = 0;
        LastFrameFraction = 0;
    }

    public override void Reset()
    {
        Frame = MaxFrame;
        LastFrame = MaxFrame;
        FrameFraction = 0;
        LastFrameFraction = 0;
    }

    public void ResetTime(int time)
    {
        MaxFrame = time;
        Reset();
    }

    public override float GetTimeoutPercentage() => (Frame - FrameFraction / (float)Precision) / MaxFrame;

    /// <summary>A timer of its own at the same point, as saves need while the battle goes on.</summary>
    public FrameTimer Clone() => (FrameTimer)MemberwiseClone();
    object ICloneable.Clone() => Clone();

    /// <summary>Whether the last run came to this many ticks left, or passed them.</summary>
    public bool PassedFrame(int frame) => LastFrame > frame && Frame <= frame;

    /// <summary>The same with the mark counted from the start.</summary>
    public bool PassedFrameFromMax(int frame) => PassedFrame(MaxFrame - frame);

    /// <summary>How many multiples of the interval the last run left behind.</summary>
    public int PassedIntervalCount(int interval) => interval == 0 ? 0 : LastFrame / interval - Frame / interval;
    public bool PassedInterval(int interval) => PassedIntervalCount(interval) != 0;
}
