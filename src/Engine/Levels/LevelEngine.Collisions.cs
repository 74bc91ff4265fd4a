namespace Lumo.Engine.Levels;

public partial class LevelEngine
{
    private readonly ICollisionSystem collisionSystem;

    public void InitEntityCollision(Entity entity) => collisionSystem.InitEntity(entity);
    public void RemoveEntityCollision(Entity entity) => collisionSystem.DestroyEntity(entity);
    public void UpdateEntityCollisionDetection(Entity entity) => collisionSystem.UpdateEntityDetection(entity);
    public void UpdateEntityCollisionPosition(Entity entity) => collisionSystem.UpdateEntityPosition(entity);
    public void UpdateEntityCollisionSize(Entity entity) => collisionSystem.UpdateEntitySize(entity);

    public IEntityCollider? AddEntityCollider(Entity entity, ColliderConstructor info) =>
        collisionSystem.CreateCustomCollider(entity, info);

    public bool RemoveEntityCollider(Entity entity, string name) => collisionSystem.RemoveCollider(entity, name);
    public IEntityCollider? GetEntityCollider(Entity entity, string name) => collisionSystem.GetCollider(entity, name);

    /// <summary>Appends the contacts the entity has now.</summary>
    public void GetEntityCurrentCollisions(Entity entity, List<EntityCollision> collisions) =>
        collisionSystem.GetCurrentCollisions(entity, collisions);

    /// <summary>The colliders that meet a box. The forms ending in NonAlloc append to a list instead.</summary>
    public IEntityCollider[] OverlapBox(Vector3 center, Vector3 size, OverlapParams param) =>
        collisionSystem.OverlapBox(center, size, param);

    public void OverlapBoxNonAlloc(Vector3 center, Vector3 size, OverlapParams param, List<IEntityCollider> results) =>
        collisionSystem.OverlapBoxNonAlloc(center, size, param, results);

    public IEntityCollider[] OverlapSphere(Vector3 center, float radius, OverlapParams param) =>
        collisionSystem.OverlapSphere(center, radius, param);

    public void OverlapSphereNonAlloc(Vector3 center, float radius, OverlapParams param, List<IEntityCollider> results) =>
        collisionSystem.OverlapSphereNonAlloc(center, radius, param, results);

    public IEntityCollider[] OverlapCapsule(Vector3 point0, Vector3 point1, float radius, OverlapParams param) =>
        collisionSystem.OverlapCapsule(point0, point1, radius, param);

    public void OverlapCapsuleNonAlloc(
        Vector3 point0, Vector3 point1, float radius, OverlapParams param, List<IEntityCollider> results) =>
        collisionSystem.OverlapCapsuleNonAlloc(point0, point1, radius, param, results);

    private void WriteCollisionToSerializable(SerializableLevel seri) => seri.collisionSystem = collisionSystem.ToSerializable();

    private void ReadCollisionFromSerializable(SerializableLevel seri)
    {
        if (seri.collisionSystem is { } saved)
            collisionSystem.LoadFromSerializable(this, saved);
    }
}
