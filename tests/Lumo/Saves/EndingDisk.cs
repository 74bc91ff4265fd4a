namespace Lumo.Tests.Saves;

/// <summary>A disk of a computer that goes off at a certain step, even in the middle of a file. Nothing reaches it after that.</summary>
internal sealed class EndingDisk(int lastStep) : SteppedDisk
{
    private int steps;

    public bool HasEnded => steps >= lastStep;

    public override FileStream Create(string path)
    {
        Step(path);
        return new EndingFile(this, path);
    }

    // As Windows does it: for a moment there is nothing in the file's place.
    public override void Replace(string source, string destination, string backup)
    {
        if (File.Exists(destination))
            Move(destination, backup, true);
        Move(source, destination, true);
    }

    public override void DeleteFolder(string path)
    {
        foreach (var file in Directory.GetFiles(path, "*", SearchOption.AllDirectories))
            Delete(file);
        base.DeleteFolder(path);
    }

    protected override void Step(string path, string name = "")
    {
        if (HasEnded || ++steps == lastStep)
            throw new IOException("The computer is off.");
    }

    private sealed class EndingFile(EndingDisk disk, string path) : FileStream(path, FileMode.Create, FileAccess.Write, FileShare.None)
    {
        public override void Write(ReadOnlySpan<byte> buffer) => Write(buffer.ToArray(), 0, buffer.Length);

        public override void Write(byte[] buffer, int offset, int count)
        {
            if (disk.HasEnded)
                disk.Step(Name);
            base.Write(buffer, offset, count / 2);
            disk.Step(Name);
            base.Write(buffer, offset + (count / 2), count - (count / 2));
        }
    }
}
