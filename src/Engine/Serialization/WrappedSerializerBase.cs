using MongoDB.Bson.Serialization;
using MongoDB.Bson.Serialization.Conventions;
using MongoDB.Bson.Serialization.Serializers;

namespace Lumo.Engine.Serialization;

/// <summary>A class with a saved form of its own, also read where it stands as <c>{ _t, _v }</c> in an untyped place.</summary>
public abstract class WrappedSerializerBase<T> : ClassSerializerBase<T> where T : class
{
    private static readonly IDiscriminatorConvention _discriminatorConvention = new ScalarDiscriminatorConvention("_t");
    private readonly DiscriminatedWrapperSerializer<T> wrapper;

    protected WrappedSerializerBase() => wrapper = new(_discriminatorConvention, this);

    protected sealed override T DeserializeValue(BsonDeserializationContext context, BsonDeserializationArgs args) =>
        wrapper.IsPositionedAtDiscriminatedWrapper(context) ? wrapper.Deserialize(context, args) : DeserializeClassValue(context, args);

    protected abstract T DeserializeClassValue(BsonDeserializationContext context, BsonDeserializationArgs args);
}
