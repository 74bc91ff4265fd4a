namespace Lumo.Engine.Entities;

public partial class Entity
{
    /// <summary>Its place in the level's collision system, asked for with every move.</summary>
    internal BuiltinCollisionEntity? CollisionEntity { get; set; }

    /// <summary>The entity types it collides with when they are of another faction.</summary>
    public int CollisionMaskHostile { get; set; }

    /// <summary>The entity types it collides with when they are of its own faction.</summary>
    public int CollisionMaskFriendly { get; set; }

    /// <summary>Adds a collider beside the main one, such as an armor's.</summary>
    public IEntityCollider? CreateCollider(ColliderConstructor info) => Level.AddEntityCollider(this, info);

    public bool RemoveCollider(string name) => Level.RemoveEntityCollider(this, name);
    public IEntityCollider? GetCollider(string name) => Level.GetEntityCollider(this, name);

    /// <summary>Appends the contacts the entity has now.</summary>
    public void GetCurrentCollisions(List<EntityCollision> collisions) => Level.GetEntityCurrentCollisions(this, collisions);

    public void UpdateCollision()
    {
        UpdateCollisionDetection();
        UpdateCollisionPosition();
        UpdateCollisionSize();
    }

    public void UpdateCollisionDetection() => Level.UpdateEntityCollisionDetection(this);
    public void UpdateCollisionPosition() => Level.UpdateEntityCollisionPosition(this);
    public void UpdateCollisionSize() => Level.UpdateEntityCollisionSize(this);

    /// <summary>Asks the behaviours and triggers whether the contact counts.</summary>
    public bool PreCollision(EntityCollision collision)
    {
        var result = CallbackResult.Rent(true);
        Definition.PreCollision(collision, result);
        if (!result.IsBreakRequested)
        {
            var param = new LevelCallbacks.PreEntityCollisionParams { collision = collision };
            Level.Triggers.RunCallbackWithResult(LevelCallbacks.PRE_ENTITY_COLLISION, param, result);
        }
        var counts = result.GetValue<bool>();
        result.GiveBack();
        return counts;
    }

    /// <summary>Tells the behaviours and triggers of a contact that begins, goes on or ends.</summary>
    public void PostCollision(EntityCollision collision, int state)
    {
        Definition.PostCollision(collision, state);
        var param = new LevelCallbacks.PostEntityCollisionParams { collision = collision, state = state };
        Level.Triggers.RunCallback(LevelCallbacks.POST_ENTITY_COLLISION, param);
    }

    private void LoadCollisionFromSerializable(SerializableEntity seri)
    {
        CollisionMaskHostile = seri.collisionMaskHostile;
        CollisionMaskFriendly = seri.collisionMaskFriendly;
    }
}
