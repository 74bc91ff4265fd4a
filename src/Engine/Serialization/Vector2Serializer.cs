/*
 * Supplies the two elements of the array as doubles, the BSON floating-point type. Widening a
 * float to double is exact, so the cast on reading gives back the same number: 0.1f returns as
 * 0.1f.
 */
using MongoDB.Bson.Serialization;

namespace Lumo.Engine.Serialization;

/// <summary>Saves a vector as [x, y].</summary>
public class Vector2Serializer : ArraySerializerBase<Vector2>
{
    protected override void WriteArrayValues(BsonSerializationContext context, BsonSerializationArgs args, Vector2 value)
    {
        context.Writer.WriteDouble(value.X);
        context.Writer.WriteDouble(value.Y);
    }

    protected override Vector2 ReadArrayValues(BsonDeserializationContext context, BsonDeserializationArgs args)
    {
        var reader = context.Reader;
        return new Vector2((float)reader.ReadDouble(), (float)reader.ReadDouble());
    }
}
