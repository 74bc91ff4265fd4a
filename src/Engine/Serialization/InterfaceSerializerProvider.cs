using System.Collections;
using MongoDB.Bson.Serialization;

namespace Lumo.Engine.Serialization;

/// <summary>Gives every interface that is not a collection its <see cref="InterfaceSerializer{T}"/>.</summary>
public class InterfaceSerializerProvider : IBsonSerializationProvider
{
    public IBsonSerializer? GetSerializer(Type type) =>
        type.IsInterface && !typeof(IEnumerable).IsAssignableFrom(type)
            ? (IBsonSerializer?)Activator.CreateInstance(typeof(InterfaceSerializer<>).MakeGenericType(type))
            : null;
}
