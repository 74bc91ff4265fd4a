/*
 * Frames a value as a BSON array and leaves the elements to the subclass. Writing puts the array's
 * start and end around WriteArrayValues. Reading looks at the current BSON type first and accepts
 * a bare array, a wrapper document or null. The two hooks must agree on the number, order and BSON
 * types of the elements.
 */
using MongoDB.Bson;
using MongoDB.Bson.Serialization;
using MongoDB.Bson.Serialization.Conventions;
using MongoDB.Bson.Serialization.Serializers;

namespace Lumo.Engine.Serialization;

/// <summary>A value saved as an array of its parts, also read where it stands as <c>{ _t, _v }</c> in an untyped place.</summary>
public abstract class ArraySerializerBase<T> : SerializerBase<T>
{
    private static readonly IDiscriminatorConvention _discriminatorConvention = new ScalarDiscriminatorConvention("_t");
    private readonly DiscriminatedWrapperSerializer<T> wrapper;

    protected ArraySerializerBase() => wrapper = new(_discriminatorConvention, this);

    public sealed override void Serialize(BsonSerializationContext context, BsonSerializationArgs args, T value)
    {
        context.Writer.WriteStartArray();
        WriteArrayValues(context, args, value);
        context.Writer.WriteEndArray();
    }

    public sealed override T Deserialize(BsonDeserializationContext context, BsonDeserializationArgs args)
    {
        var type = context.Reader.GetCurrentBsonType();
        switch (type)
        {
            case BsonType.Document:
                // The check only peeks, so the reader still stands at the start of the document
                // when the wrapper reads it.
                return wrapper.IsPositionedAtDiscriminatedWrapper(context)
                    ? wrapper.Deserialize(context, args)
                    : throw CreateCannotDeserializeFromBsonTypeException(type);
            case BsonType.Array:
                context.Reader.ReadStartArray();
                var value = ReadArrayValues(context, args);
                // Throws when ReadArrayValues has left elements unread, so an array that is too
                // long does not pass.
                context.Reader.ReadEndArray();
                return value;
            case BsonType.Null:
                context.Reader.ReadNull();
                // Null becomes a zeroed value for a struct and a null reference for a class.
                return default!;
            default:
                throw CreateCannotDeserializeFromBsonTypeException(type);
        }
    }

    protected abstract void WriteArrayValues(BsonSerializationContext context, BsonSerializationArgs args, T value);
    protected abstract T ReadArrayValues(BsonDeserializationContext context, BsonDeserializationArgs args);
}
