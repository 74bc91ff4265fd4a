namespace Lumo.Application.Tests;

/// <summary>A disk on which nobody can write or delete levels while it is full, and on which a single step can fail.</summary>
public sealed class FullDisk : SteppedDisk
{
    public bool IsFull { get; set; }

    /// <summary>How many steps it takes until one fails; none does from 0 on.</summary>
    public int StepsToFailure { get; set; }

    protected override void Step(string path)
    {
        if (StepsToFailure-- == 1 || (IsFull && path.Contains(".lvl", StringComparison.Ordinal)))
            throw new IOException("No space left on device.");
    }
}
