namespace Lumo.Engine.Collisions;

/// <summary>One named collider of an entity.</summary>
public interface IEntityCollider
{
    string Name { get; }
    Entity Entity { get; }
    bool Enabled { get; }

    /// <summary>The slot of the armor that the collider belongs to, or null for the body.</summary>
    NamespaceID? ArmorSlot { get; }

    EntityColliderReference ToReference();
    bool CheckBox(Vector3 center, Vector3 size);
    bool CheckSphere(Vector3 center, float radius);
    bool CheckCapsule(Vector3 pos1, Vector3 pos2, float radius);
    Bounds GetBoundingBox();
    void SetEnabled(bool enabled);
}
