using MongoDB.Bson.Serialization.Attributes;

namespace Lumo.Levels;

/// <summary>The first line of a saved level: read before anything else is.</summary>
[BsonIgnoreExtraElements]
public sealed class SerializableLevelControllerHeader
{
    public LevelDataIdentifierList? identifiers;
}
