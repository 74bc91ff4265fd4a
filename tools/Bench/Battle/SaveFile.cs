using System.IO.Compression;
using System.Text;
using Lumo.Logic.Serialization;

namespace Lumo.Bench.Battle;

/// <summary>Writes and reads a level as the game's files hold it: compressed text.</summary>
internal static class SaveFile
{
    static SaveFile() => SerializeHelper.init("lumo");

    public static byte[] Write(SerializableLevel saved)
    {
        var file = new MemoryStream();
        using (var text = new StreamWriter(new GZipStream(file, CompressionLevel.Fastest)))
            SerializeHelper.WriteBson(text, saved);
        return file.ToArray();
    }

    public static SerializableLevel Read(byte[] file)
    {
        // Its end tells how long the text is.
        var text = new byte[BitConverter.ToInt32(file, file.Length - sizeof(int))];
        using var content = new GZipStream(new MemoryStream(file), CompressionMode.Decompress);
        content.ReadExactly(text);
        return SerializeHelper.FromBson<SerializableLevel>(Encoding.UTF8.GetString(text));
    }
}
