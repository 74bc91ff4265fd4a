using System.IO.Compression;
using MongoDB.Bson;
using MongoDB.Bson.IO;
using MongoDB.Bson.Serialization;

namespace Lumo.Bench.Battle;

/// <summary>Writes and reads a level as the game's files hold it: compressed text.</summary>
internal static class SaveFile
{
    private static readonly JsonWriterSettings settings = new() { OutputMode = JsonOutputMode.Shell };

    static SaveFile()
    {
        ValueSerializers.Register("lumo");
        // Those that stand behind a base class or an interface are found by their names.
        foreach (var type in typeof(LevelEngine).Assembly.GetTypes())
        {
            if (type is { IsClass: true, ContainsGenericParameters: false } && type.Name.StartsWith("Serializable"))
                BsonClassMap.LookupClassMap(type);
        }
    }

    public static byte[] Write(SerializableLevel saved)
    {
        var file = new MemoryStream();
        using (var text = new StreamWriter(new GZipStream(file, CompressionLevel.Optimal)))
            text.Write(saved.ToJson(settings));
        return file.ToArray();
    }

    public static SerializableLevel Read(byte[] file)
    {
        using var text = new StreamReader(new GZipStream(new MemoryStream(file), CompressionMode.Decompress));
        return BsonSerializer.Deserialize<SerializableLevel>(text.ReadToEnd());
    }
}
