using System.IO.Compression;
using System.Text;

namespace Lumo.Logic.Serialization;

public static partial class SerializeHelper
{
    // A battle of a thousand entities takes an eighth of it; what is read can take thirty times as much memory as its text.
    private const int MAX_LENGTH = 64 * 1024 * 1024;

    private static readonly byte[] gzipMark = [0x1F, 0x8B, 0x08];

    /// <summary>False as well for a file that cannot be read.</summary>
    public static bool IsGZipCompressed(string filePath)
    {
        try
        {
            using var file = OpenFile(filePath);
            var start = new byte[gzipMark.Length];
            return file.ReadAtLeast(start, start.Length, false) == start.Length && start.AsSpan().SequenceEqual(gzipMark);
        }
        catch (Exception)
        {
            return false;
        }
    }

    /// <summary>Logs a failure and tells of it; then the file is still what it was.</summary>
    public static bool WriteCompressedStringFile(string path, string json, Disk? disk = null) =>
        TryWrite(disk, path, json, true, "Failed to write compressed string to file");

    /// <inheritdoc cref="WriteCompressedStringFile"/>
    public static bool Write(string path, string json, Disk? disk = null) => TryWrite(disk, path, json, false, "Failed to write string to file");

    public static string ReadCompressed(string path) => ReadText(OpenCompressedRead(path));
    public static string Read(string path) => ReadText(OpenRead(path));

    /// <summary>The file is replaced when the caller calls <see cref="SaveFileStream.Commit"/>, and not before.</summary>
    public static SaveFileStream OpenCompressedWrite(string path, Disk? disk = null) => new(disk ?? Disk.Real, path, true);

    /// <inheritdoc cref="OpenCompressedWrite"/>
    public static SaveFileStream OpenWrite(string path, Disk? disk = null) => new(disk ?? Disk.Real, path, false);

    public static MemoryStream OpenCompressedRead(string path)
    {
        using var file = OpenFile(path);
        var end = new byte[sizeof(int)];
        file.Seek(-end.Length, SeekOrigin.End);
        file.ReadExactly(end);
        file.Position = 0;
        using var content = new GZipStream(file, CompressionMode.Decompress);
        var length = BitConverter.ToInt32(end);
        var result = ReadLimited(content, length);
        // A file cut short reads as a shorter text without any error, but its last bytes no longer tell the text's length.
        return length == result.Length ? result : throw new InvalidDataException($"{path} is cut short.");
    }

    public static MemoryStream OpenRead(string path)
    {
        using var file = OpenFile(path);
        return ReadLimited(file, file.Length);
    }

    private static bool TryWrite(Disk? disk, string path, string text, bool compressed, string failure)
    {
        try
        {
            using var file = new SaveFileStream(disk ?? Disk.Real, path, compressed);
            file.Write(Encoding.UTF8.GetBytes(text));
            file.Commit();
            return true;
        }
        catch (Exception exception)
        {
            Log.LogError($"{failure} {path}: {exception}");
            return false;
        }
    }

    private static string ReadText(MemoryStream content)
    {
        using var reader = new StreamReader(content);
        return reader.ReadToEnd();
    }

    private static FileStream OpenFile(string path) => new(path, FileMode.Open, FileAccess.Read, FileShare.Read);

    // A small file can unpack to more than there is memory.
    private static MemoryStream ReadLimited(Stream source, long length)
    {
        var result = new MemoryStream((int)Math.Clamp(length, 0, MAX_LENGTH));
        var buffer = new byte[81920];
        while (source.Read(buffer) is var count and > 0)
        {
            if (result.Length + count > MAX_LENGTH)
                throw new InvalidDataException("A file is too large.");
            result.Write(buffer, 0, count);
        }
        result.Position = 0;
        return result;
    }
}
