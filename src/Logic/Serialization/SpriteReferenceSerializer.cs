using MongoDB.Bson;
using MongoDB.Bson.Serialization;

namespace Lumo.Logic.Serialization;

/// <summary>Saves the name of a picture as its text. A text that names none reads as none.</summary>
public class SpriteReferenceSerializer(string defaultNsp) : WrappedSerializerBase<SpriteReference>
{
    protected override void SerializeValue(BsonSerializationContext context, BsonSerializationArgs args, SpriteReference value) =>
        context.Writer.WriteString(value.ToString());

    protected override SpriteReference DeserializeClassValue(BsonDeserializationContext context, BsonDeserializationArgs args)
    {
        var type = context.Reader.GetCurrentBsonType();
        if (type != BsonType.String)
            throw CreateCannotDeserializeFromBsonTypeException(type);
        return SpriteReference.TryParse(context.Reader.ReadString(), defaultNsp, out var reference) ? reference : null!;
    }
}
