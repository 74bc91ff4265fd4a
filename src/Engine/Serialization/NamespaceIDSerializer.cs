/*
 * Writes an identifier through ToString and reads it through TryParse, which also gets the default
 * namespace passed to the constructor. The base class deals with null and unwraps a wrapper
 * document before DeserializeClassValue runs.
 */
using MongoDB.Bson;
using MongoDB.Bson.Serialization;

namespace Lumo.Engine.Serialization;

/// <summary>Saves an identifier as its text. A text that is no identifier reads as none.</summary>
public class NamespaceIDSerializer(string defaultNsp) : WrappedSerializerBase<NamespaceID>
{
    protected override void SerializeValue(BsonSerializationContext context, BsonSerializationArgs args, NamespaceID value) =>
        context.Writer.WriteString(value.ToString());

    protected override NamespaceID DeserializeClassValue(BsonDeserializationContext context, BsonDeserializationArgs args)
    {
        var type = context.Reader.GetCurrentBsonType();
        if (type != BsonType.String)
            throw CreateCannotDeserializeFromBsonTypeException(type);
        // Malformed text gives null instead of an exception, so whoever loads must expect null.
        return NamespaceID.TryParse(context.Reader.ReadString(), defaultNsp, out var id) ? id : null!;
    }
}
