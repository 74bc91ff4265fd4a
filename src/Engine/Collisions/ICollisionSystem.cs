/*
 * Sets out how a level talks to its collision code. An entity joins with InitEntity, has its
 * changes reported through the UpdateEntity methods and leaves with DestroyEntity, while Update
 * runs the step for all of them. Each overlap query comes in two forms, one returning an array and
 * one filling the caller's list.
 */
namespace Lumo.Engine.Collisions;

/// <summary>Finds the contacts between the entities of one level and answers overlap queries.</summary>
public interface ICollisionSystem
{
    /// <summary>One collision step, after all entities have moved.</summary>
    void Update();

    void InitEntity(Entity entity);
    void UpdateEntityDetection(Entity entity);
    void UpdateEntityPosition(Entity entity);
    void UpdateEntitySize(Entity entity);
    void DestroyEntity(Entity entity);

    /// <summary>
    /// Null when the entity has no part in the system; RemoveCollider answers false in that case.
    /// </summary>
    IEntityCollider? CreateCustomCollider(Entity entity, ColliderConstructor constructor);
    bool RemoveCollider(Entity entity, string name);
    IEntityCollider? GetCollider(Entity entity, string name);

    /// <summary>Appends the entity's current contacts.</summary>
    void GetCurrentCollisions(Entity entity, List<EntityCollision> collisions);

    ISerializableCollisionSystem ToSerializable();
    /// <summary>
    /// Needs the level because saved contacts name their colliders by entity ID and collider name.
    /// </summary>
    void LoadFromSerializable(LevelEngine level, ISerializableCollisionSystem seri);

    IEntityCollider[] OverlapBox(Vector3 center, Vector3 size, OverlapParams filter);
    void OverlapBoxNonAlloc(Vector3 center, Vector3 size, OverlapParams filter, List<IEntityCollider> results);
    IEntityCollider[] OverlapSphere(Vector3 center, float radius, OverlapParams filter);
    void OverlapSphereNonAlloc(Vector3 center, float radius, OverlapParams filter, List<IEntityCollider> results);
    IEntityCollider[] OverlapCapsule(Vector3 point0, Vector3 point1, float radius, OverlapParams filter);
    void OverlapCapsuleNonAlloc(Vector3 point0, Vector3 point1, float radius, OverlapParams filter, List<IEntityCollider> results);
}
