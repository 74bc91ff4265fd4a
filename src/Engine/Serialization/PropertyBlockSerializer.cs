/*
 * Stores each property under its own name and hands the value to AnyValueSerializer in both
 * directions, so values of different types can share a block. Reading collects them in a
 * dictionary and builds a new block around it.
 */
using MongoDB.Bson;
using MongoDB.Bson.IO;
using MongoDB.Bson.Serialization;

namespace Lumo.Engine.Serialization;

/// <summary>Writes a property block as one document, an element a property.</summary>
public class PropertyBlockSerializer : WrappedSerializerBase<SerializablePropertyBlock>
{
    protected override void SerializeValue(BsonSerializationContext context, BsonSerializationArgs args, SerializablePropertyBlock value)
    {
        context.Writer.WriteStartDocument();
        // A null anywhere along this chain is written as an empty document, which reads back as a
        // block with an empty property set, not as null.
        foreach (var (name, property) in value.modifiable?.properties?.properties ?? [])
        {
            context.Writer.WriteName(name);
            AnyValueSerializer.Instance.Serialize(context, property);
        }
        context.Writer.WriteEndDocument();
    }

    protected override SerializablePropertyBlock DeserializeClassValue(BsonDeserializationContext context, BsonDeserializationArgs args)
    {
        var reader = context.Reader;
        var type = reader.GetCurrentBsonType();
        if (type != BsonType.Document)
            throw CreateCannotDeserializeFromBsonTypeException(type);
        var properties = new Dictionary<string, object?>();
        reader.ReadStartDocument();
        // ReadBsonType moves on to the next element and must come before ReadName; the name is
        // then read before its value, as arguments are evaluated from left to right. A repeated
        // name makes Add throw.
        while (reader.ReadBsonType() != BsonType.EndOfDocument)
            properties.Add(reader.ReadName(), AnyValueSerializer.Instance.Deserialize(context));
        reader.ReadEndDocument();
        return new() { modifiable = new() { properties = new(properties) } };
    }
}
