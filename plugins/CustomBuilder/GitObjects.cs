using System.Buffers.Binary;
using System.IO.Compression;

namespace CustomBuilder;

/// <summary>Reads what a repository keeps, each in a file of its own or packed with others.</summary>
internal sealed class GitObjects(string gitDir)
{
    private const int FAN_OUT = 8;
    private const int HASHES = FAN_OUT + 256 * 4;
    private const int HASH_LENGTH = 20;
    private const int CHECKSUM_LENGTH = 4;

    private readonly string folder = Path.Combine(gitDir, "objects");
    private readonly Dictionary<string, FileStream> packs = [];
    private readonly Dictionary<string, (string Pack, long Offset)?> places = [];
    private (string Pack, byte[] Index)[]? indexes;

    public bool Exists(string hash) => File.Exists(FileOf(hash)) || Locate(hash) is not null;

    /// <summary>Nothing for what is missing or damaged, which is logged.</summary>
    public byte[] Read(string hash)
    {
        try
        {
            if (File.Exists(FileOf(hash)))
            {
                using var file = File.OpenRead(FileOf(hash));
                return Inflate(file);
            }
            return Locate(hash) is { } place ? ReadPacked(place.Pack, place.Offset).Content : [];
        }
        catch (Exception exception) when (exception is IOException or InvalidDataException or UnauthorizedAccessException)
        {
            Log.LogWarning($"无法读取{hash}: {exception.Message}");
            return [];
        }
    }

    public void Close()
    {
        foreach (var pack in packs.Values)
            pack.Dispose();
        packs.Clear();
    }

    private string FileOf(string hash) => Path.Combine(folder, hash[..2], hash[2..]);

    private (string Pack, long Offset)? Locate(string hash)
    {
        if (places.TryGetValue(hash, out var known))
            return known;
        var wanted = Convert.FromHexString(hash);
        foreach (var (pack, index) in indexes ??= LoadIndexes())
        {
            if (FindOffset(index, wanted) is { } offset)
                return places[hash] = (pack, offset);
        }
        return places[hash] = null;
    }

    private (string, byte[])[] LoadIndexes()
    {
        var packFolder = Path.Combine(folder, "pack");
        return Directory.Exists(packFolder)
            ? [.. Directory.GetFiles(packFolder, "*.idx").Order(StringComparer.Ordinal)
                .Select(path => (Path.ChangeExtension(path, "pack"), File.ReadAllBytes(path)))]
            : [];
    }

    private static long? FindOffset(byte[] index, byte[] hash)
    {
        var count = Number(index, HASHES - 4);
        for (var i = hash[0] == 0 ? 0 : Number(index, FAN_OUT + (hash[0] - 1) * 4); i < Number(index, FAN_OUT + hash[0] * 4); i++)
        {
            if (index.AsSpan(HASHES + i * HASH_LENGTH, HASH_LENGTH).SequenceEqual(hash))
                return Number(index, HASHES + count * (HASH_LENGTH + CHECKSUM_LENGTH) + i * 4);
        }
        return null;
    }

    private static int Number(byte[] index, int at) => BinaryPrimitives.ReadInt32BigEndian(index.AsSpan(at));

    private (GitObjectType Type, byte[] Content) ReadPacked(string pack, long offset)
    {
        if (!packs.TryGetValue(pack, out var file))
            packs[pack] = file = File.OpenRead(pack);
        file.Position = offset;
        // The type stands in the first byte, beside the lowest bits of the size, which the inflated content tells too.
        var next = ReadByte(file);
        var type = (GitObjectType)(next >> 4 & 7);
        while ((next & 0x80) != 0)
            next = ReadByte(file);
        switch (type)
        {
            case GitObjectType.OfsDelta:
                var back = ReadDistance(file);
                var changes = Inflate(file);
                return Apply(ReadPacked(pack, offset - back), changes);
            case GitObjectType.RefDelta:
                var hash = new byte[HASH_LENGTH];
                file.ReadExactly(hash);
                changes = Inflate(file);
                return Apply((GitObjectType.Invalid, Read(Convert.ToHexStringLower(hash))), changes);
            default:
                return (type, Inflate(file));
        }
    }

    private static long ReadDistance(Stream file)
    {
        var next = ReadByte(file);
        long distance = next & 0x7F;
        while ((next & 0x80) != 0)
        {
            next = ReadByte(file);
            distance = distance + 1 << 7 | (long)(next & 0x7F);
        }
        return distance;
    }

    private static (GitObjectType, byte[]) Apply((GitObjectType Type, byte[] Content) origin, byte[] changes)
    {
        var at = 0;
        _ = ReadSize(changes, ref at);
        var result = new MemoryStream(ReadSize(changes, ref at));
        while (at < changes.Length)
        {
            int instruction = changes[at++];
            if ((instruction & 0x80) == 0)
            {
                result.Write(changes, at, instruction);
                at += instruction;
                continue;
            }
            int start = 0, size = 0;
            for (var i = 0; i < 4; i++)
                start |= (instruction & 1 << i) != 0 ? changes[at++] << i * 8 : 0;
            for (var i = 0; i < 3; i++)
                size |= (instruction & 0x10 << i) != 0 ? changes[at++] << i * 8 : 0;
            result.Write(origin.Content, start, size == 0 ? 0x10000 : size);
        }
        return (origin.Type, result.ToArray());
    }

    private static int ReadSize(byte[] changes, ref int at)
    {
        int size = 0, shift = 0, next;
        do
        {
            next = changes[at++];
            size |= (next & 0x7F) << shift;
            shift += 7;
        }
        while ((next & 0x80) != 0);
        return size;
    }

    private static int ReadByte(Stream file) => file.ReadByte() is >= 0 and var value ? value : throw new EndOfStreamException();

    private static byte[] Inflate(Stream file)
    {
        var content = new MemoryStream();
        using (var inflated = new ZLibStream(file, CompressionMode.Decompress, true))
            inflated.CopyTo(content);
        return content.ToArray();
    }
}
