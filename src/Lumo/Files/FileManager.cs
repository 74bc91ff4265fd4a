namespace Lumo.Files;

/// <summary>The one way to the text files that the game keeps. Whether a file is compressed shows when it is read.</summary>
public sealed class FileManager
{
    private readonly Disk disk;

    public FileManager(Disk? disk = null) => this.disk = disk ?? Disk.Real;

    /// <summary>Switch off to have files that people can read, in development.</summary>
    public bool compressed { get; set; } = true;

    /// <summary>Set by tools of the game's developers, for whom files need not be compressed.</summary>
    public bool InEditor { get; init; }

    public Disk Disk => disk;
    private bool Compresses => compressed || !IsEditor();

    public bool IsEditor() => InEditor;

    /// <summary>Logs a failure and tells of it; then the file is still what it was.</summary>
    public bool WriteStringFile(string path, string content) => Compresses
        ? SerializeHelper.WriteCompressedStringFile(path, content, disk)
        : SerializeHelper.Write(path, content, disk);

    /// <summary>Throws for a file that is missing or damaged.</summary>
    public string ReadStringFile(string path)
    {
        using var hold = disk.Open(path);
        return SerializeHelper.IsGZipCompressed(path) ? SerializeHelper.ReadCompressed(path) : SerializeHelper.Read(path);
    }

    /// <summary>The file is replaced when the caller calls <see cref="SaveFileStream.Commit"/>, and not before.</summary>
    public SaveFileStream OpenFileWrite(string path) =>
        Compresses ? SerializeHelper.OpenCompressedWrite(path, disk) : SerializeHelper.OpenWrite(path, disk);

    /// <inheritdoc cref="ReadStringFile"/>
    public MemoryStream OpenFileRead(string path)
    {
        using var hold = disk.Open(path);
        return SerializeHelper.IsGZipCompressed(path) ? SerializeHelper.OpenCompressedRead(path) : SerializeHelper.OpenRead(path);
    }
}
