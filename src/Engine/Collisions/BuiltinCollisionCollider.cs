namespace Lumo.Engine.Collisions;

/// <summary>A collider of the built-in collision system: a box, two switches and the contacts it has.</summary>
public sealed partial class BuiltinCollisionCollider : IEntityCollider, IQuadTreeNodeObject
{
    // Kept here instead of in a map, for it is asked for with every comparison.
    internal ColliderComparer.CollisionTime CollisionTimeCache;

    private bool lastEnabledState = true;
    private Rect bottomRect;
    private Hitbox hitbox;

    public BuiltinCollisionCollider(Entity entity, string name, Hitbox hitbox)
    {
        if (string.IsNullOrEmpty(name))
            throw new ArgumentException("The name of an BuiltinCollisionCollider cannot be null or empty.");
        Entity = entity;
        Name = name;
        this.hitbox = hitbox;
        ReevaluateBounds();
    }

    private BuiltinCollisionCollider(Entity entity, string name)
    {
        Entity = entity;
        Name = name;
        hitbox = null!;
    }

    public event Action<BuiltinCollisionCollider>? OnEnabled;
    public event Action<BuiltinCollisionCollider>? OnDisabled;

    public bool Enabled { get; private set; } = true;
    public bool Ignored { get; private set; }
    public string Name { get; }
    public Entity Entity { get; }
    public NamespaceID? ArmorSlot { get; internal set; }

    /// <summary>Counts the colliders of one entity, so that no two of them are equal in any order.</summary>
    internal int Order { get; set; }

    /// <summary>The collider's place in a tree, while it is in one.</summary>
    internal QuadTreeItem<BuiltinCollisionCollider>? TreeItem { get; set; }

    /// <summary>By entity type, then the older entity first, then in the order in which the entity got its colliders.</summary>
    internal static int CompareByEntity(BuiltinCollisionCollider x, BuiltinCollisionCollider y)
    {
        var order = x.Entity.TypeCollisionFlag.CompareTo(y.Entity.TypeCollisionFlag);
        if (order == 0)
            order = x.Entity.ID.CompareTo(y.Entity.ID);
        return order != 0 ? order : x.Order.CompareTo(y.Order);
    }

    public void SetEnabled(bool enabled)
    {
        Enabled = enabled;
        UpdateEnabled();
    }

    /// <summary>Takes the collider out of all checks without touching its own switch.</summary>
    public void SetIgnored(bool ignored)
    {
        Ignored = ignored;
        UpdateEnabled();
    }

    /// <summary>Computes the box anew after its measures or the entity's scale have changed.</summary>
    public void ReevaluateBounds()
    {
        hitbox.ReevaluateBounds();
        bottomRect = Geometry.GetBottomRect(hitbox.GetLocalBounds());
        RefreshTreeItem();
    }

    /// <summary>Tells the tree that the collider has moved.</summary>
    internal void RefreshTreeItem()
    {
        if (TreeItem is { } item)
            item.Node.Tree.Refresh(item);
    }

    public Rect GetCollisionRect(float rewind)
    {
        var position = Entity.Position;
        if (rewind == 0)
            return new Rect(bottomRect.X + position.X, bottomRect.Y + position.Z, bottomRect.Width, bottomRect.Height);
        var previous = Entity.PreviousPosition;
        var x = position.X - (position.X - previous.X) * rewind;
        var z = position.Z - (position.Z - previous.Z) * rewind;
        return new Rect(bottomRect.X + x, bottomRect.Y + z, bottomRect.Width, bottomRect.Height);
    }

    public bool CheckBox(Vector3 center, Vector3 size) => hitbox.IsInBox(center, size);
    public bool CheckSphere(Vector3 center, float radius) => hitbox.IsInSphere(center, radius);
    public bool CheckCapsule(Vector3 pos1, Vector3 pos2, float radius) => hitbox.IsInCapsule(pos1, pos2, radius);
    public Bounds GetBoundingBox() => hitbox.GetBounds();
    public Vector3 GetCenter() => hitbox.GetBoundsCenter();
    public Vector3 GetPosition() => hitbox.GetPosition();
    public Hitbox GetHitbox() => hitbox;

    public EntityColliderReference ToReference() => new(Entity.ID, Name);

    public bool Equals(IQuadTreeNodeObject? other) => ReferenceEquals(this, other);
    public override bool Equals(object? obj) => ReferenceEquals(this, obj);
    public override int GetHashCode() => System.Runtime.CompilerServices.RuntimeHelpers.GetHashCode(this);
    public override string ToString() => $"{Entity}[{Name}]";

    private void UpdateEnabled()
    {
        var enabled = Enabled && !Ignored;
        if (enabled == lastEnabledState)
            return;
        lastEnabledState = enabled;
        (enabled ? OnEnabled : OnDisabled)?.Invoke(this);
    }
}
