/*
 * Holds the entity records of a collision system in public fields, and shows the same arrays
 * through the interface.
 */
namespace Lumo.Engine.Collisions;

/// <summary>The saved form of the built-in collision system.</summary>
public class SerializableBuiltinCollisionSystem : ISerializableCollisionSystem
{
    public SerializableBuiltinCollisionSystemEntity?[]? entities;
    public SerializableBuiltinCollisionSystemEntity?[]? entityTrash;

    /// <summary>
    /// Works by array covariance, so storing another implementation of the interface in it throws.
    /// </summary>
    ISerializableCollisionEntity?[]? ISerializableCollisionSystem.Entities => entities;
    ISerializableCollisionEntity?[]? ISerializableCollisionSystem.EntityTrash => entityTrash;
}
