using MongoDB.Bson;
using MongoDB.Bson.IO;
using MongoDB.Bson.Serialization;
using MongoDB.Bson.Serialization.Conventions;

namespace Lumo.Logic.Serialization;

/// <summary>Tells which class a saved object is by the simple name that it begins with. Only classes of the table are ever made.</summary>
internal class SavedClassTags : IDiscriminatorConvention
{
    public string ElementName => "_t";

    public Type GetActualType(IBsonReader bsonReader, Type nominalType)
    {
        if (bsonReader.GetCurrentBsonType() != BsonType.Document)
            return nominalType;
        var start = bsonReader.GetBookmark();
        bsonReader.ReadStartDocument();
        var tag = bsonReader.ReadBsonType() == BsonType.String && bsonReader.ReadName() == ElementName ? bsonReader.ReadString() : null;
        bsonReader.ReturnToBookmark(start);
        if (tag is null || tag == SavedTypes.NameOf(nominalType))
            return nominalType;
        return SavedTypes.Find(tag) is { } type && nominalType.IsAssignableFrom(type)
            ? type
            : throw new BsonSerializationException($"Unknown discriminator value '{tag}'.");
    }

    public BsonValue? GetDiscriminator(Type nominalType, Type actualType)
    {
        var name = SavedTypes.NameOf(actualType);
        // Better no file than one that cannot be read.
        if (nominalType != typeof(object) && SavedTypes.Find(name) != actualType)
            throw new BsonSerializationException($"Cannot save a {actualType} as a {nominalType}: it is not registered.");
        return name;
    }
}
