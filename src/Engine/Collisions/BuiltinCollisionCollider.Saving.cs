namespace Lumo.Engine.Collisions;

public sealed partial class BuiltinCollisionCollider
{
    public SerializableEntityCollider ToSerializable()
    {
        var custom = hitbox as CustomHitbox;
        return new SerializableEntityCollider
        {
            name = Name,
            enabled = Enabled,
            armorSlot = ArmorSlot,
            collisionList = [.. SaveCollisions()],
            updateMode = (int)(custom is null ? ColliderUpdateMode.Main : ColliderUpdateMode.Custom),
            customSize = custom?.GetSize() ?? default,
            customOffset = custom?.GetOffset() ?? default,
            customPivot = custom?.GetPivot() ?? default,
        };
    }

    /// <summary>The collider of a saved level. Its contacts follow once all colliders exist.</summary>
    public static BuiltinCollisionCollider FromSerializable(ISerializableCollisionCollider seri, Entity entity)
    {
        if (string.IsNullOrEmpty(seri.Name))
            throw MissingSerializeDataException.Property<BuiltinCollisionCollider>(nameof(Name));
        var collider = new BuiltinCollisionCollider(entity, seri.Name) { ArmorSlot = seri.ArmorSlot, hitbox = CreateHitbox(seri, entity) };
        collider.SetEnabled(seri.Enabled);
        collider.ReevaluateBounds();
        return collider;
    }

    /// <summary>Takes over the saved contacts that still resolve, so that they go on instead of beginning anew.</summary>
    public void LoadCollisions(LevelEngine level, ISerializableCollisionCollider seri)
    {
        if (seri.Collisions is not { } saved)
            return;
        collisionList = [];
        foreach (var collision in saved)
        {
            if (collision is not null && (EntityCollision.FromSerializable(collision, level) ?? LoadEndedCollision(collision, level)) is { } loaded)
                collisionList.Add(loaded);
        }
    }

    // A contact with a collider that has just left still has to be reported as ended, so something must stand in for the other one.
    private EntityCollision? LoadEndedCollision(SerializableEntityCollision seri, LevelEngine level)
    {
        if (seri.otherCollider is not { } other || level.FindEntityByID(other.entityId) is not { } entity)
            return null;
        var gone = new BuiltinCollisionCollider(entity, other.unitName, new EntityHitbox(entity));
        return new EntityCollision(this, gone) { Seperation = seri.seperation };
    }

    // A contact with an entity that is gone for good cannot be restored.
    private IEnumerable<SerializableEntityCollision> SaveCollisions() =>
        from collision in collisionList ?? []
        where collision.Other.Level.FindEntityByID(collision.Other.ID) is not null
        select collision.ToSerializable();

    private static Hitbox CreateHitbox(ISerializableCollisionCollider seri, Entity entity)
    {
        if (seri.UpdateMode == (int)ColliderUpdateMode.Main)
            return new EntityHitbox(entity);
        var custom = new CustomHitbox(entity);
        custom.SetSize(seri.CustomSize);
        custom.SetPivot(seri.CustomPivot);
        custom.SetOffset(seri.CustomOffset);
        return custom;
    }
}
