/*
 * Keeps the ordered colliders of one entity and passes their changes on as events that also name
 * this object. Init or LoadFromSerializable has to bind an entity first, since Entity and ID throw
 * until then. Both add colliders through AddCollider, which numbers them, subscribes to their
 * switches and announces them; RemoveCollider and ClearColliders undo that. Loading takes two
 * passes: LoadFromSerializable creates the colliders, and LoadCollisions restores their contacts
 * later.
 */
namespace Lumo.Engine.Collisions;

/// <summary>An entity with its colliders, as the built-in collision system files it.</summary>
public sealed class BuiltinCollisionEntity
{
    private readonly List<BuiltinCollisionCollider> colliders = [];
    /// <summary>
    /// Kept as fields so that subscribing and unsubscribing use the same delegate and no collider
    /// costs a new one.
    /// </summary>
    private readonly Action<BuiltinCollisionCollider> onColliderEnabled;
    private readonly Action<BuiltinCollisionCollider> onColliderDisabled;
    private Entity? entity;

    public BuiltinCollisionEntity()
    {
        onColliderEnabled = OnColliderEnabledCallback;
        onColliderDisabled = OnColliderDisabledCallback;
    }

    public event Action<BuiltinCollisionEntity, BuiltinCollisionCollider>? OnEntityColliderEnabled;
    public event Action<BuiltinCollisionEntity, BuiltinCollisionCollider>? OnEntityColliderDisabled;
    public event Action<BuiltinCollisionEntity, BuiltinCollisionCollider>? OnEntityColliderAdd;
    public event Action<BuiltinCollisionEntity, BuiltinCollisionCollider>? OnEntityColliderRemove;

    /// <summary>The round of moves in which the collision system last took note of this one.</summary>
    internal int LastMove { get; set; }

    public Entity Entity => entity ?? throw new InvalidOperationException("The collision entity has no entity.");
    public long ID => Entity.ID;

    /// <summary>Binds the object to a new entity and gives it its main collider.</summary>
    public void Init(Entity entity)
    {
        this.entity = entity;
        AddCollider(new BuiltinCollisionCollider(entity, EntityCollisionHelper.NAME_MAIN, new EntityHitbox(entity)));
    }

    /// <summary>Lets go of the entity.</summary>
    internal void Reset() => entity = null;

    public void AddCollider(BuiltinCollisionCollider collider)
    {
        // One more than the last collider's number, not the count, which could repeat a number
        // after a removal: with 0, 1, 2 and 1 removed, the next gets 3, while the count would give
        // 2 again.
        collider.Order = colliders.Count > 0 ? colliders[^1].Order + 1 : 0;
        colliders.Add(collider);
        collider.OnEnabled += onColliderEnabled;
        collider.OnDisabled += onColliderDisabled;
        // A collider loaded as disabled changed its switch before the subscription above, so
        // listeners get no disabled event for it and have to read Enabled here.
        OnEntityColliderAdd?.Invoke(this, collider);
        // Comes after the event, so that a collider which a listener has just put in a tree is
        // refreshed there too.
        collider.ReevaluateBounds();
    }

    public BuiltinCollisionCollider CreateCustomCollider(ColliderConstructor constructor)
    {
        // The measures are set before the collider is made, because its constructor computes the
        // bounds from the hitbox. An empty name makes that constructor throw, and nothing has been
        // added by then.
        var hitbox = new CustomHitbox(Entity);
        hitbox.SetSize(constructor.size);
        hitbox.SetPivot(constructor.pivot);
        hitbox.SetOffset(constructor.offset);
        var collider = new BuiltinCollisionCollider(Entity, constructor.name, hitbox) { ArmorSlot = constructor.armorSlot };
        AddCollider(collider);
        return collider;
    }

    /// <summary>Removes the first collider of that name.</summary>
    public bool RemoveCollider(string name)
    {
        if (GetCollider(name) is not { } collider)
            return false;
        colliders.Remove(collider);
        Unsubscribe(collider);
        OnEntityColliderRemove?.Invoke(this, collider);
        return true;
    }

    public BuiltinCollisionCollider? GetCollider(string name)
    {
        foreach (var collider in colliders)
        {
            if (collider.Name == name)
                return collider;
        }
        return null;
    }

    public void ClearColliders()
    {
        foreach (var collider in colliders)
        {
            // Listeners must not add or remove colliders of this object here, since changing the
            // list during the loop makes the enumerator throw.
            OnEntityColliderRemove?.Invoke(this, collider);
            Unsubscribe(collider);
        }
        colliders.Clear();
    }

    /// <summary>Appends the contacts of every collider.</summary>
    public void GetCurrentCollisions(List<EntityCollision> collisions)
    {
        foreach (var collider in colliders)
            collider.GetCollisions(collisions);
    }

    /// <summary>
    /// The footprint is kept relative to the entity, so a move changes only the place in the tree
    /// and nothing is measured again.
    /// </summary>
    public void UpdateEntityPosition()
    {
        foreach (var collider in colliders)
            collider.RefreshTreeItem();
    }

    public void UpdateEntitySize()
    {
        foreach (var collider in colliders)
            UpdateColliderSize(collider);
    }

    public void UpdateColliderSize(BuiltinCollisionCollider collider) => collider.ReevaluateBounds();

    /// <summary>
    /// The Order numbers are not saved. Loading adds the colliders in the saved sequence, so 0, 2,
    /// 3 come back as 0, 1, 2 and compare as before.
    /// </summary>
    public SerializableBuiltinCollisionSystemEntity ToSerializable() => new()
    {
        id = ID,
        colliders = [.. colliders.Select(c => c.ToSerializable())],
    };

    /// <summary>Binds the object to an entity of a saved level. False when the level has no such entity.</summary>
    public bool LoadFromSerializable(LevelEngine level, ISerializableCollisionEntity seri)
    {
        if (level.FindEntityByID(seri.ID) is not { } found)
            return false;
        entity = found;
        foreach (var collider in seri.Colliders ?? [])
        {
            if (collider is not null)
                AddCollider(BuiltinCollisionCollider.FromSerializable(collider, found));
        }
        return true;
    }

    /// <summary>The second pass of loading, once every collider of the level exists.</summary>
    public void LoadCollisions(LevelEngine level, ISerializableCollisionEntity? seri)
    {
        if (seri?.Colliders is not { } saved)
            return;
        for (var i = 0; i < colliders.Count && i < saved.Length; i++)
        {
            if (saved[i] is { } collider)
                colliders[i].LoadCollisions(level, collider);
        }
    }

    private void OnColliderEnabledCallback(BuiltinCollisionCollider collider) => OnEntityColliderEnabled?.Invoke(this, collider);
    private void OnColliderDisabledCallback(BuiltinCollisionCollider collider) => OnEntityColliderDisabled?.Invoke(this, collider);

    private void Unsubscribe(BuiltinCollisionCollider collider)
    {
        collider.OnEnabled -= onColliderEnabled;
        collider.OnDisabled -= onColliderDisabled;
    }
}
