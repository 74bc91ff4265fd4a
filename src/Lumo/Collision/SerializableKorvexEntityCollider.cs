/*
 * Holds what KorvexEntityCollider writes and reads back, in plain fields that the explicit
 * interface members pass on.
 */
namespace Lumo.Collision;

/// <summary>The saved form of a collider.</summary>
public sealed class SerializableKorvexEntityCollider : ISerializableCollisionCollider
{
    public string? name;
    public bool enabled;
    public NamespaceID? armorSlot;
    /// <summary>
    /// Read in a later pass than the other fields, because contacts refer to colliders of other
    /// entities.
    /// </summary>
    public SerializableEntityCollision?[]? collisionList;
    /// <summary>
    /// ColliderUpdateMode as a number, so renumbering that enum would change the meaning of
    /// existing saves.
    /// </summary>
    public int updateMode;
    public Vector3 customSize;
    public Vector3 customOffset;
    public Vector3 customPivot;

    string? ISerializableCollisionCollider.Name => name;
    bool ISerializableCollisionCollider.Enabled => enabled;
    NamespaceID? ISerializableCollisionCollider.ArmorSlot => armorSlot;
    SerializableEntityCollision?[]? ISerializableCollisionCollider.Collisions => collisionList;
    int ISerializableCollisionCollider.UpdateMode => updateMode;
    Vector3 ISerializableCollisionCollider.CustomSize => customSize;
    Vector3 ISerializableCollisionCollider.CustomOffset => customOffset;
    Vector3 ISerializableCollisionCollider.CustomPivot => customPivot;
}
