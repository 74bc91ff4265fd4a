namespace Lumo.Engine.Collisions;

/// <summary>Names a collider by value, so that it can be saved.</summary>
public sealed class EntityColliderReference(long entityId, string unitName) : IEquatable<EntityColliderReference>
{
    public long entityId = entityId;
    public string unitName = unitName;

    public EntityColliderReference(IEntityCollider collider) : this(collider.Entity.ID, collider.Name)
    {
    }

    /// <summary>The collider, or null when it or its entity is gone.</summary>
    public IEntityCollider? GetCollider(LevelEngine level) => level.FindEntityByID(entityId)?.GetCollider(unitName);

    public bool Equals(EntityColliderReference? other) =>
        other is not null && entityId == other.entityId && unitName == other.unitName;

    public override bool Equals(object? obj) => Equals(obj as EntityColliderReference);

    public override int GetHashCode() => entityId.GetHashCode() * 31 + StringComparer.Ordinal.GetHashCode(unitName);
}
