using MongoDB.Bson;
using MongoDB.Bson.Serialization;

namespace Lumo.Engine.Tests.Battles;

/// <summary>Writes saved classes as the game's files do, so that nothing is shared between a battle and what was saved of it.</summary>
public static class SaveFile
{
    public static byte[] Write<T>(T saved) => saved.ToBson();
    public static T Read<T>(byte[] file) => BsonSerializer.Deserialize<T>(file);
}
