namespace Lumo.Foundation.Timing;

/// <summary>Something that runs out after a time.</summary>
public abstract class Timer
{
    public abstract void Run(float speed);
    public abstract void Stop();
    public abstract void Reset();

    /// <summary>The part of the time that is left: 1 at the start, 0 at the end.</summary>
    public abstract float GetTimeoutPercentage();
    public abstract bool Expired { get; }

    public void Run() => Run(1);

    public bool RunToExpired(float speed = 1)
    {
        Run(speed);
        return Expired;
    }

    public float GetPassedPercentage() => 1 - GetTimeoutPercentage();
}
