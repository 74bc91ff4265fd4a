/*
 * Supplies the two elements that the base class frames as an array, as 32-bit integers: (3, -2) is
 * stored as [3, -2]. X must come first in both methods, since elements are told apart only by
 * position.
 */
using MongoDB.Bson.Serialization;

namespace Lumo.Engine.Serialization;

/// <summary>Saves a vector as [x, y].</summary>
public class Vector2IntSerializer : ArraySerializerBase<Vector2Int>
{
    protected override void WriteArrayValues(BsonSerializationContext context, BsonSerializationArgs args, Vector2Int value)
    {
        context.Writer.WriteInt32(value.X);
        context.Writer.WriteInt32(value.Y);
    }

    protected override Vector2Int ReadArrayValues(BsonDeserializationContext context, BsonDeserializationArgs args)
    {
        var reader = context.Reader;
        return new Vector2Int(reader.ReadInt32(), reader.ReadInt32());
    }
}
