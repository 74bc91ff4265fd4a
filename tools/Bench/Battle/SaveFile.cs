using System.IO.Compression;
using Lumo.Logic.Serialization;

namespace Lumo.Bench.Battle;

/// <summary>Writes and reads a level as the game's files hold it: compressed text.</summary>
internal static class SaveFile
{
    static SaveFile() => SerializeHelper.init("lumo");

    public static byte[] Write(SerializableLevel saved)
    {
        var file = new MemoryStream();
        using (var text = new StreamWriter(new GZipStream(file, CompressionLevel.Optimal)))
            SerializeHelper.WriteBson(text, saved);
        return file.ToArray();
    }

    public static SerializableLevel Read(byte[] file)
    {
        using var text = new StreamReader(new GZipStream(new MemoryStream(file), CompressionMode.Decompress));
        return SerializeHelper.ReadBson<SerializableLevel>(text);
    }
}
