/*
 * Holds the colliders of one entity and moves them between three collections: in use, removed but
 * not yet reset, and idle. CreateCollider takes an idle collider or copies the template;
 * DestroyCollider switches one off and parks it until RecycleColliders resets it. ResetEntity
 * empties the body for its next entity. Loading takes two passes, first LoadFromSerializable for
 * the colliders, then LoadCollisions for their contacts.
 */
using Lumo.Platform.Scenes;

namespace Lumo.Collision;

/// <summary>The body of an entity in the physics, with its colliders. Bodies and colliders are used again.</summary>
public sealed class KorvexCollisionEntity : Component
{
    public SceneObject? colliderTemplate;
    public SceneObject? colliderRoot;

    private readonly List<KorvexEntityCollider> colliders = [];
    /// <summary>
    /// A collider may be removed by a handler called from its own Simulate. Resetting it there
    /// would clear the contact list being enumerated, so it waits here.
    /// </summary>
    private readonly List<KorvexEntityCollider> recyclingColliders = [];
    private readonly Queue<KorvexEntityCollider> disabledColliders = [];

    public Entity Entity { get; private set; } = null!;

    public void Init(Entity entity)
    {
        Entity = entity;
        Object.Name = entity.ToString();
        UpdateEntity();
    }

    public void UpdateEntity()
    {
        UpdateEntityPosition();
        UpdateEntitySize();
    }

    public void UpdateEntityPosition() => Object.Position = Entity.Position;
    public void UpdateEntitySize() => colliders.ForEach(static collider => collider.UpdateEntitySize());

    public KorvexEntityCollider CreateCollider(string name)
    {
        // The template is needed only when no idle collider is left; copies go below colliderRoot
        // or, without one, below this object.
        var collider = disabledColliders.TryDequeue(out var idle) ? idle : colliderTemplate!.Copy(colliderRoot ?? Object).Get<KorvexEntityCollider>()!;
        collider.Object.Active = true;
        collider.Init(Entity, name);
        collider.UpdateEntitySize();
        colliders.Add(collider);
        return collider;
    }

    public KorvexEntityCollider CreateMainCollider(string name)
    {
        var collider = CreateCollider(name);
        collider.SetMain();
        return collider;
    }

    public KorvexEntityCollider CreateCustomCollider(ColliderConstructor constructor)
    {
        var collider = CreateCollider(constructor.name);
        collider.SetCustom(constructor);
        // CreateCollider measured the box before the custom values were set, so it is measured
        // again.
        collider.UpdateEntitySize();
        return collider;
    }

    public bool DestroyCollider(string name)
    {
        // Colliders are found by name, and the first match goes. False means that there was none.
        if (GetCollider(name) is not { } collider || !colliders.Remove(collider))
            return false;
        collider.Object.Active = false;
        recyclingColliders.Add(collider);
        return true;
    }

    public KorvexEntityCollider? GetCollider(string name) => colliders.Find(collider => collider.Name == name);
    public void GetCollisions(List<EntityCollision> collisions) => colliders.ForEach(collider => collider.GetCollisions(collisions));

    public void Simulate()
    {
        // Contacts may create colliders and remove them.
        for (var i = 0; i < colliders.Count; i++)
            colliders[i].Simulate();
        // The Simulate calls of the colliders have returned, so the removed ones can be reset.
        RecycleColliders();
    }

    public void RecycleColliders()
    {
        recyclingColliders.ForEach(RecycleCollider);
        recyclingColliders.Clear();
    }

    /// <summary>Ready for another entity.</summary>
    public void ResetEntity()
    {
        RecycleColliders();
        // RecycleCollider leaves this list alone, so it can be enumerated here and cleared
        // afterwards.
        foreach (var collider in colliders)
        {
            collider.Object.Active = false;
            RecycleCollider(collider);
        }
        colliders.Clear();
    }

    public SerializableKorvexCollisionEntity ToSerializable() => new()
    {
        id = Entity.ID,
        colliders = [.. colliders.Select(static collider => collider.ToSerializable())],
    };

    public void LoadFromSerializable(Entity entity, SerializableKorvexCollisionEntity saved)
    {
        Entity = entity;
        foreach (var collider in saved.colliders ?? [])
        {
            if (!string.IsNullOrEmpty(collider?.name))
                CreateCollider(collider.name).LoadFromSerializable(entity, collider);
        }
        // Each box was measured before its saved mode and sizes were read, so all are measured
        // again, and the body moves to the entity's position.
        UpdateEntity();
    }

    public void LoadCollisions(LevelEngine level, SerializableKorvexCollisionEntity saved)
    {
        // Saved and living colliders are paired by index, so the list must still be in the order
        // in which LoadFromSerializable made it.
        for (var i = 0; i < Math.Min(colliders.Count, saved.colliders?.Length ?? 0); i++)
        {
            if (saved.colliders![i] is { } collider)
                colliders[i].LoadCollisions(level, collider);
        }
    }

    private void RecycleCollider(KorvexEntityCollider collider)
    {
        disabledColliders.Enqueue(collider);
        collider.ResetCollider();
    }
}
