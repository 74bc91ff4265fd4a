namespace Lumo.Collision;

/// <summary>The saved form of the collision system that runs on physics.</summary>
public sealed class SerializableKorvexCollisionSystem : ISerializableCollisionSystem
{
    public SerializableKorvexCollisionEntity?[]? entities;
    public SerializableKorvexCollisionEntity?[]? entityTrash;

    ISerializableCollisionEntity?[]? ISerializableCollisionSystem.Entities => entities;
    ISerializableCollisionEntity?[]? ISerializableCollisionSystem.EntityTrash => entityTrash;
}
