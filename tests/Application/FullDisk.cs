namespace Lumo.Application.Tests;

/// <summary>A disk on which nobody can write or delete levels while it is full, and on which a single step can fail.</summary>
public sealed class FullDisk : SteppedDisk
{
    public bool IsFull { get; set; }

    /// <summary>How many steps it takes until one fails; none does from 0 on.</summary>
    public int StepsToFailure { get; set; }

    /// <summary>The name of a step that fails the next time a level is written, and only then.</summary>
    public string? Fault { get; set; }

    // Nobody lets go of a file meanwhile.
    protected override void Wait()
    {
    }

    protected override void Step(string path, string name)
    {
        if (StepsToFailure-- != 1 && !(path.Contains(".lvl", StringComparison.Ordinal) && (IsFull || Fault == name)))
            return;
        Fault = null;
        throw new IOException("No space left on device.");
    }
}
