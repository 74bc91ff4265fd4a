using MongoDB.Bson;
using MongoDB.Bson.IO;
using MongoDB.Bson.Serialization;
using MongoDB.Bson.Serialization.Serializers;

namespace Lumo.Logic.Serialization;

/// <summary>Saves values by name. The library's own one makes a document of each name.</summary>
internal class MapSerializer<T> : SerializerBase<Dictionary<string, T>?>
{
    public override void Serialize(BsonSerializationContext context, BsonSerializationArgs args, Dictionary<string, T>? value)
    {
        if (value is null)
        {
            context.Writer.WriteNull();
            return;
        }
        context.Writer.WriteStartDocument();
        foreach (var (name, item) in value)
        {
            context.Writer.WriteName(name);
            BsonSerializer.LookupSerializer<T>().Serialize(context, item);
        }
        context.Writer.WriteEndDocument();
    }

    public override Dictionary<string, T>? Deserialize(BsonDeserializationContext context, BsonDeserializationArgs args)
    {
        var reader = context.Reader;
        if (reader.GetCurrentBsonType() == BsonType.Null)
        {
            reader.ReadNull();
            return null;
        }
        var result = new Dictionary<string, T>();
        reader.ReadStartDocument();
        while (reader.ReadBsonType() != BsonType.EndOfDocument)
            result.Add(reader.ReadName(), BsonSerializer.LookupSerializer<T>().Deserialize(context));
        reader.ReadEndDocument();
        return result;
    }
}
