namespace Lumo.Engine.Collisions;

/// <summary>The saved form of a level's collision system.</summary>
public interface ISerializableCollisionSystem
{
    ISerializableCollisionEntity?[]? Entities { get; }
    ISerializableCollisionEntity?[]? EntityTrash { get; }
}
