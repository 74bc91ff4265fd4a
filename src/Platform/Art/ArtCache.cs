using System.IO.Compression;
using System.Security.Cryptography;
using System.Text;
using System.Text.RegularExpressions;
using Lumo.Platform.Graphics;

namespace Lumo.Platform.Art;

/// <summary>
/// Keeps finished pictures between runs, a file for each folder of drawings and each large picture, named by the hash of all that shaped them.
/// </summary>
internal sealed partial class ArtCache(ArtSource source, string folder, float scale, float grid)
{
    // Raise it when the way of inking or of keeping changes without a change in the style.
    private const int RECIPE = 5;

    [GeneratedRegex("""(?:copy|href|wear)="([^"]+)" """, RegexOptions.IgnorePatternWhitespace)]
    private static partial Regex Reference { get; }

    public static string DefaultFolder => Path.Combine(CacheFile.DefaultFolder, "art");

    /// <summary>The pictures of a folder of drawings, if they were kept and nothing changed since.</summary>
    public IReadOnlyList<ArtPiece>? Load(string subject, IReadOnlyList<string> names)
    {
        using var file = CacheFile.Open(FileOf(subject, names));
        if (file is null)
            return null;
        using var reader = new BinaryReader(file, Encoding.UTF8);
        var pieces = new ArtPiece[reader.ReadInt32()];
        for (var i = 0; i < pieces.Length; i++)
        {
            var (name, index) = (reader.ReadString(), reader.ReadInt32());
            var size = new Vector2Int(reader.ReadInt32(), reader.ReadInt32());
            var joint = new Vector2(reader.ReadSingle(), reader.ReadSingle());
            var border = new Vector4(reader.ReadSingle(), reader.ReadSingle(), reader.ReadSingle(), reader.ReadSingle());
            if (ArtLibrary.StandsAlone(size))
            {
                pieces[i] = new(name, index, size, joint, border, new LatePicture(source, this, name, index, scale, grid));
                continue;
            }
            var length = reader.ReadInt32();
            var start = file.Position;
            pieces[i] = new(new(name, index, Read(file, size), joint, border));
            file.Position = start + length;
        }
        return pieces;
    }

    /// <summary>Of large pictures it keeps the sizes only.</summary>
    public void Save(string subject, IReadOnlyList<string> names, IReadOnlyList<ArtPiece> pieces) =>
        CacheFile.Save(FileOf(subject, names), Prefix(subject), file => Write(pieces, file));

    private static void Write(IReadOnlyList<ArtPiece> pieces, Stream file)
    {
        using var writer = new BinaryWriter(file, Encoding.UTF8, leaveOpen: true);
        writer.Write(pieces.Count);
        foreach (var (name, index, size, joint, border, load) in pieces)
        {
            writer.Write(name);
            writer.Write(index);
            writer.Write(size.X);
            writer.Write(size.Y);
            foreach (var number in (ReadOnlySpan<float>)[joint.X, joint.Y, border.X, border.Y, border.Z, border.W])
                writer.Write(number);
            if (ArtLibrary.StandsAlone(size))
                continue;
            var packed = new MemoryStream();
            Pack(load(), packed);
            writer.Write((int)packed.Length);
            packed.WriteTo(file);
        }
    }

    public bool HasLarge(string name, int index) => CacheFile.Exists(FileOfLarge(name, index));

    public Picture? LoadLarge(string name, int index)
    {
        using var file = CacheFile.Open(FileOfLarge(name, index));
        if (file is null)
            return null;
        using var reader = new BinaryReader(file);
        return Read(file, new(reader.ReadInt32(), reader.ReadInt32()));
    }

    public void SaveLarge(string name, int index, Picture picture) => CacheFile.Save(FileOfLarge(name, index), Prefix($"{name}[{index}]"), file =>
    {
        using var writer = new BinaryWriter(file, Encoding.UTF8, leaveOpen: true);
        writer.Write(picture.Width);
        writer.Write(picture.Height);
        Pack(picture, file);
    });

    private static void Pack(Picture picture, Stream file)
    {
        using var packer = new ZLibStream(file, CompressionLevel.Optimal, leaveOpen: true);
        packer.Write(picture.Pixels);
    }

    private static Picture Read(Stream file, Vector2Int size)
    {
        var pixels = GC.AllocateUninitializedArray<byte>(size.X * size.Y * 4);
        using var unpacker = new ZLibStream(file, CompressionMode.Decompress, leaveOpen: true);
        unpacker.ReadExactly(pixels);
        return new(size.X, size.Y, pixels);
    }

    private string FileOfLarge(string name, int index) => FileOf($"{name}[{index}]", [name]);

    private string Prefix(string subject) => $"{subject.Replace('/', '.')}@{Thousandths(scale)}{(grid == scale ? "" : $"on{Thousandths(grid)}")}-";

    private static int Thousandths(float number) => (int)MathF.Round(number * 1000);

    private string FileOf(string subject, IReadOnlyList<string> names)
    {
        using var hash = IncrementalHash.CreateHash(HashAlgorithmName.SHA256);
        hash.AppendData(BitConverter.GetBytes(RECIPE));
        hash.AppendData(BitConverter.GetBytes(scale));
        if (grid != scale)
            hash.AppendData(BitConverter.GetBytes(grid));
        hash.AppendData(File.ReadAllBytes(Path.Combine(source.Folder, "style.xml")));
        var seen = new HashSet<string>();
        foreach (var name in names)
            Append(hash, name, seen);
        return Path.Combine(folder, $"{Prefix(subject)}{Convert.ToHexStringLower(hash.GetHashAndReset()[..10])}.art");
    }

    private void Append(IncrementalHash hash, string name, HashSet<string> seen)
    {
        var path = Path.Combine(source.Folder, name + ".svg");
        if (!seen.Add(name) || !File.Exists(path))
            return;
        var text = File.ReadAllText(path);
        hash.AppendData(Encoding.UTF8.GetBytes(name));
        hash.AppendData(Encoding.UTF8.GetBytes(text));
        foreach (Match reference in Reference.Matches(text))
            Append(hash, reference.Groups[1].Value, seen);
    }
}
