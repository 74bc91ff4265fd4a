using MongoDB.Bson.Serialization;

namespace Lumo.Engine.Serialization;

/// <summary>The value types whose saved form the engine fixes itself.</summary>
public static class ValueSerializers
{
    /// <summary>To be called once, before anything is saved or loaded.</summary>
    public static void Register(string defaultNsp)
    {
        BsonSerializer.RegisterSerializer(new Vector2Serializer());
        BsonSerializer.RegisterSerializer(new Vector3Serializer());
        BsonSerializer.RegisterSerializer(new Vector4Serializer());
        BsonSerializer.RegisterSerializer(new Vector2IntSerializer());
        BsonSerializer.RegisterSerializer(new ColorSerializer());
        BsonSerializer.RegisterSerializer(new RandomGeneratorSerializer());
        BsonSerializer.RegisterSerializer(new NamespaceIDSerializer(defaultNsp));
        BsonSerializer.RegisterSerializer(new PropertyBlockSerializer());
        BsonSerializer.RegisterSerializer(typeof(object), AnyValueSerializer.Instance);
        BsonSerializer.RegisterSerializationProvider(new InterfaceSerializerProvider());
    }
}
