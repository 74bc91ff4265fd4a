using MongoDB.Bson.Serialization;
using MongoDB.Bson.Serialization.Serializers;

namespace Lumo.Engine.Serialization;

/// <summary>Saves what is declared by an interface, such as a source of damage, with its class.</summary>
public class InterfaceSerializer<T> : SerializerBase<T>
{
    public override void Serialize(BsonSerializationContext context, BsonSerializationArgs args, T value) =>
        AnyValueSerializer.Instance.Serialize(context, args, value);

    public override T Deserialize(BsonDeserializationContext context, BsonDeserializationArgs args) =>
        AnyValueSerializer.Instance.Deserialize(context, args) switch
        {
            null => default!,
            T value => value,
            var other => throw new FormatException($"A saved {other.GetType().Name} is no {typeof(T).Name}."),
        };
}
