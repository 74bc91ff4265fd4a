/*
 * Supplies three doubles to the array framing of the base class. The constructor arguments are
 * read from left to right, so their order must match the order of the writes; a shorter array
 * makes a read throw.
 */
using MongoDB.Bson.Serialization;

namespace Lumo.Engine.Serialization;

/// <summary>Saves a vector as [x, y, z].</summary>
public class Vector3Serializer : ArraySerializerBase<Vector3>
{
    protected override void WriteArrayValues(BsonSerializationContext context, BsonSerializationArgs args, Vector3 value)
    {
        context.Writer.WriteDouble(value.X);
        context.Writer.WriteDouble(value.Y);
        context.Writer.WriteDouble(value.Z);
    }

    protected override Vector3 ReadArrayValues(BsonDeserializationContext context, BsonDeserializationArgs args)
    {
        var reader = context.Reader;
        return new Vector3((float)reader.ReadDouble(), (float)reader.ReadDouble(), (float)reader.ReadDouble());
    }
}
