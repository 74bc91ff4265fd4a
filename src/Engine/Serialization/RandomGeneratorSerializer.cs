/*
 * Converts a generator to its serializable state and stores that as four 32-bit integers within
 * the array framing of the base class. Reading rebuilds the generator from the same state.
 */
using MongoDB.Bson.Serialization;

namespace Lumo.Engine.Serialization;

/// <summary>Saves a generator as its four words; it goes on where it stopped.</summary>
public class RandomGeneratorSerializer : ArraySerializerBase<RandomGenerator>
{
    protected override void WriteArrayValues(BsonSerializationContext context, BsonSerializationArgs args, RandomGenerator value)
    {
        var state = value.ToSerializable();
        context.Writer.WriteInt32(state.x);
        context.Writer.WriteInt32(state.y);
        context.Writer.WriteInt32(state.z);
        context.Writer.WriteInt32(state.w);
    }

    protected override RandomGenerator ReadArrayValues(BsonDeserializationContext context, BsonDeserializationArgs args)
    {
        var reader = context.Reader;
        // Arguments are evaluated from left to right, so the reads follow the order x, y, z, w in
        // which they were written.
        return RandomGenerator.FromSerializable(
            new SerializableRNG(reader.ReadInt32(), reader.ReadInt32(), reader.ReadInt32(), reader.ReadInt32()));
    }
}
