namespace Lumo.Engine.Collisions;

/// <summary>A contact as one collider sees it. The other collider keeps a record of its own.</summary>
public class EntityCollision(IEntityCollider collider, IEntityCollider otherCollider)
{
    public IEntityCollider Collider { get; set; } = collider;
    public IEntityCollider OtherCollider { get; set; } = otherCollider;

    /// <summary>The way from this collider's centre to the other's.</summary>
    public Vector3 Seperation { get; set; }

    public bool Enter { get; set; }

    /// <summary>Whether the running check has confirmed the contact.</summary>
    public bool Checked { get; set; }

    public Entity Entity => Collider.Entity;
    public Entity Other => OtherCollider.Entity;

    public SerializableEntityCollision ToSerializable() => new()
    {
        collider = Collider.ToReference(),
        otherCollider = OtherCollider.ToReference(),
        seperation = Seperation,
    };

    /// <summary>The contact of a saved level, or null when one of its colliders is gone.</summary>
    public static EntityCollision? FromSerializable(SerializableEntityCollision seri, LevelEngine level)
    {
        if (seri.collider?.GetCollider(level) is not { } collider || seri.otherCollider?.GetCollider(level) is not { } other)
            return null;
        return new EntityCollision(collider, other) { Seperation = seri.seperation };
    }
}
