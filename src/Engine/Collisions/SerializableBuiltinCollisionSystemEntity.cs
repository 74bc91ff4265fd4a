namespace Lumo.Engine.Collisions;

/// <summary>The saved form of an entity's colliders in the built-in collision system.</summary>
public class SerializableBuiltinCollisionSystemEntity : ISerializableCollisionEntity
{
    public long id;
    public SerializableEntityCollider?[]? colliders;

    long ISerializableCollisionEntity.ID => id;
    ISerializableCollisionCollider?[]? ISerializableCollisionEntity.Colliders => colliders;
}
