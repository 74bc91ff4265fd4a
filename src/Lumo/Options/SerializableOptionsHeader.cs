using MongoDB.Bson.Serialization.Attributes;

namespace Lumo.Options;

/// <summary>The first line of the options file.</summary>
[BsonIgnoreExtraElements]
public class SerializableOptionsHeader
{
    public int version;
}
