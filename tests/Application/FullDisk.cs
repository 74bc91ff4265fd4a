namespace Lumo.Application.Tests;

/// <summary>A disk on which nobody can write or delete levels while it is full, and which can fail in a single step of that.</summary>
public sealed class FullDisk : Disk
{
    public bool IsFull { get; set; }

    /// <summary>Fails the next time, and only then.</summary>
    public string? Fault { get; set; }

    public override FileStream Create(string path)
    {
        Check(nameof(Create), path);
        return base.Create(path);
    }

    public override void Flush(FileStream file)
    {
        Check(nameof(Flush), file.Name);
        base.Flush(file);
    }

    public override void Move(string source, string destination, bool overwrite)
    {
        Check(nameof(Move), destination);
        base.Move(source, destination, overwrite);
    }

    public override void Delete(string path)
    {
        Check(nameof(Delete), path);
        base.Delete(path);
    }

    private void Check(string step, string path)
    {
        if (!path.Contains(".lvl", StringComparison.Ordinal) || !(IsFull || Fault == step))
            return;
        Fault = null;
        throw new IOException("No space left on device.");
    }
}
