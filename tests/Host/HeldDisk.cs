namespace Lumo.Host;

/// <summary>A disk on which something holds a file until the game has waited so many times.</summary>
public sealed class HeldDisk(int lastWait, Action release) : Disk
{
    public int Waits { get; private set; }

    protected override void Wait()
    {
        if (++Waits == lastWait)
            release();
    }
}
