using System.Buffers.Binary;
using System.Text;
using Lumo.Platform.Art;

namespace Lumo.Publish;

/// <summary>The game's icon as systems want it: all sizes in one file, each drawn for itself.</summary>
internal static class IconFile
{
    // What a Mac calls each size; "@2x" ones have names of their own.
    private static readonly (string Name, int Size)[] macSizes =
    [
        ("icp4", 16), ("icp5", 32), ("ic11", 32), ("ic12", 64), ("ic07", 128), ("ic13", 256), ("ic08", 256), ("ic14", 512), ("ic09", 512), ("ic10", 1024),
    ];

    /// <summary>From the title bar at 100 % to large tiles.</summary>
    public static IReadOnlyList<int> WindowsSizes { get; } = [16, 20, 24, 32, 40, 48, 64, 96, 128, 256];

    public static byte[] Draw(int size) => ProgramIcon.Draw(new ArtSource("content/lumo/art"), size).EncodePng();

    /// <summary>Windows: a table of pictures, then the pictures.</summary>
    public static void SaveIco(string path)
    {
        const int HEADER = 6, ENTRY = 16;
        var pictures = WindowsSizes.Select(Draw).ToArray();
        using var file = File.Create(path);
        using var writer = new BinaryWriter(file);
        writer.Write((ushort)0);
        writer.Write((ushort)1);
        writer.Write((ushort)pictures.Length);
        var place = HEADER + ENTRY * pictures.Length;
        foreach (var (size, picture) in WindowsSizes.Zip(pictures))
        {
            // 256 is written as 0, as there is one byte for it.
            writer.Write((byte)size);
            writer.Write((byte)size);
            writer.Write((ushort)0);
            writer.Write((ushort)1);
            writer.Write((ushort)32);
            writer.Write(picture.Length);
            writer.Write(place);
            place += picture.Length;
        }
        foreach (var picture in pictures)
            writer.Write(picture);
    }

    /// <summary>macOS: named pieces, each with its own length.</summary>
    public static void SaveIcns(string path)
    {
        var pieces = macSizes.SelectMany(size => Piece(size.Name, Draw(size.Size))).ToArray();
        File.WriteAllBytes(path, Piece("icns", pieces));
    }

    private static byte[] Piece(string name, byte[] content)
    {
        var piece = new byte[8 + content.Length];
        Encoding.ASCII.GetBytes(name, piece);
        BinaryPrimitives.WriteInt32BigEndian(piece.AsSpan(4), piece.Length);
        content.CopyTo(piece, 8);
        return piece;
    }
}
