using System.IO.Compression;
using System.Text;
using Lumo.Platform.Languages;

namespace Lumo.Files;

/// <summary>Reads and writes zip files and their entries.</summary>
public static class ZipArchiveHelper
{
    // Of all entries together: hardly any player has a tenth of it.
    private const int MAX_LENGTH = 64 * 1024 * 1024;

    /// <summary>Throws for an archive that would fill memory or disk.</summary>
    public static ZipArchive OpenRead(Stream stream) => Check(new ZipArchive(stream, ZipArchiveMode.Read));

    /// <inheritdoc cref="OpenRead(Stream)"/>
    public static ZipArchive OpenRead(string path) => Check(ZipFile.OpenRead(path));

    public static string ReadString(ZipArchiveEntry entry, Encoding encoding) => ToText(ReadBytes(entry), encoding);
    public static async Task<string> ReadStringAsync(ZipArchiveEntry entry, Encoding encoding) => ToText(await ReadBytesAsync(entry), encoding);

    public static void WriteString(ZipArchiveEntry entry, string text, Encoding encoding)
    {
        using var writer = new StreamWriter(entry.Open(), encoding);
        writer.Write(text);
    }

    public static async Task WriteStringAsync(ZipArchiveEntry entry, string text, Encoding encoding)
    {
        await using var writer = new StreamWriter(await entry.OpenAsync(), encoding);
        await writer.WriteAsync(text);
    }

    /// <summary>Throws for an entry that would fill the memory.</summary>
    public static byte[] ReadBytes(ZipArchiveEntry entry)
    {
        var bytes = new byte[GetLength(entry)];
        using var content = entry.Open();
        content.ReadExactly(bytes);
        return bytes;
    }

    /// <inheritdoc cref="ReadBytes"/>
    public static async Task<byte[]> ReadBytesAsync(ZipArchiveEntry entry)
    {
        var bytes = new byte[GetLength(entry)];
        await using var content = await entry.OpenAsync();
        await content.ReadExactlyAsync(bytes);
        return bytes;
    }

    public static Catalog ReadCatalog(ZipArchiveEntry entry) => new(BinaryCatalog.Read(ReadBytes(entry)));
    public static async Task<Catalog> ReadCatalogAsync(ZipArchiveEntry entry) => new(BinaryCatalog.Read(await ReadBytesAsync(entry)));

    private static ZipArchive Check(ZipArchive archive)
    {
        try
        {
            return archive.Entries.Sum(entry => entry.Length) <= MAX_LENGTH ? archive : throw new InvalidDataException("An archive is too large.");
        }
        catch
        {
            // Or the file stays open.
            archive.Dispose();
            throw;
        }
    }

    private static long GetLength(ZipArchiveEntry entry) =>
        entry.Length <= MAX_LENGTH ? entry.Length : throw new InvalidDataException($"{entry.FullName} is too large.");

    private static string ToText(byte[] bytes, Encoding encoding)
    {
        using var reader = new StreamReader(new MemoryStream(bytes), encoding);
        return reader.ReadToEnd();
    }
}
