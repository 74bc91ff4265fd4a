using MongoDB.Bson.Serialization.Attributes;

namespace Lumo.Logic.Saves;

/// <summary>The saved form of <see cref="UserStats"/>.</summary>
[BsonIgnoreExtraElements]
public class SerializableUserStats
{
    public SerializableUserStatCategory[]? categories;
    public SerializableUserStatDirectEntry[]? directEntries;
    public long playTimeMilliseconds;
    /// <summary>Out of use, but older files have it.</summary>
    [BsonIgnoreIfNull] public SerializableUserStatEntry[]? entries;
}
