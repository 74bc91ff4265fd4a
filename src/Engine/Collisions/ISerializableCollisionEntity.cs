namespace Lumo.Engine.Collisions;

/// <summary>The saved form of an entity's colliders.</summary>
public interface ISerializableCollisionEntity
{
    long ID { get; }
    ISerializableCollisionCollider?[]? Colliders { get; }
}
