namespace Lumo.Application.Tests;

/// <summary>A disk on which nobody can write or delete levels while it is full.</summary>
public sealed class FullDisk : Disk
{
    public bool IsFull { get; set; }

    public override FileStream Create(string path) => Check(path) ? base.Create(path) : throw new IOException("No space left on device.");

    public override void Delete(string path)
    {
        if (!Check(path))
            throw new IOException("Read-only file system.");
        base.Delete(path);
    }

    private bool Check(string path) => !IsFull || !path.Contains(".lvl", StringComparison.Ordinal);
}
