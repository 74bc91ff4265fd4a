/*
 * Supplies four doubles to the array framing of the base class and narrows them to float again on
 * reading. W comes last in both methods; changing the order in only one of them would swap
 * components without any error, since all four have the same type.
 */
using MongoDB.Bson.Serialization;

namespace Lumo.Engine.Serialization;

/// <summary>Saves a vector as [x, y, z, w].</summary>
public class Vector4Serializer : ArraySerializerBase<Vector4>
{
    protected override void WriteArrayValues(BsonSerializationContext context, BsonSerializationArgs args, Vector4 value)
    {
        context.Writer.WriteDouble(value.X);
        context.Writer.WriteDouble(value.Y);
        context.Writer.WriteDouble(value.Z);
        context.Writer.WriteDouble(value.W);
    }

    protected override Vector4 ReadArrayValues(BsonDeserializationContext context, BsonDeserializationArgs args)
    {
        var reader = context.Reader;
        return new Vector4((float)reader.ReadDouble(), (float)reader.ReadDouble(), (float)reader.ReadDouble(), (float)reader.ReadDouble());
    }
}
