/*
 * Carries an entity's id and its saved colliders in plain fields, which the explicit interface
 * members only read.
 */
namespace Lumo.Collision;

/// <summary>The saved form of an entity's colliders.</summary>
public sealed class SerializableKorvexCollisionEntity : ISerializableCollisionEntity
{
    public long id;
    public SerializableKorvexEntityCollider?[]? colliders;

    long ISerializableCollisionEntity.ID => id;
    ISerializableCollisionCollider?[]? ISerializableCollisionEntity.Colliders => colliders;
}
