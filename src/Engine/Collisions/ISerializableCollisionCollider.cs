/*
 * Holds the state from which a collider can be restored; the collision list and its single entries
 * may be null.
 */
namespace Lumo.Engine.Collisions;

/// <summary>The saved form of a collider.</summary>
public interface ISerializableCollisionCollider
{
    string? Name { get; }
    bool Enabled { get; }
    NamespaceID? ArmorSlot { get; }
    SerializableEntityCollision?[]? Collisions { get; }
    int UpdateMode { get; }
    Vector3 CustomSize { get; }
    Vector3 CustomOffset { get; }
    Vector3 CustomPivot { get; }
}
