namespace Lumo.Engine.Collisions;

/// <summary>The collision system of a level: one loose quad tree for each entity type.</summary>
public sealed partial class BuiltinCollisionSystem : ICollisionSystem
{
    private readonly ObjectPool<BuiltinCollisionEntity> entityPool;

    // By type flag and by entity, not by the time of joining: a restored level goes through them in the same order.
    private readonly SortedList<int, QuadTreeCollider> quadTrees = [];
    private readonly SortedList<long, BuiltinCollisionEntity> entities = [];
    private readonly SortedList<long, BuiltinCollisionEntity> entityTrash = [];
    private readonly QuadTreeParams quadTreeParams;
    private readonly float looseMargin;

    public BuiltinCollisionSystem(QuadTreeParams quadTreeParams)
    {
        this.quadTreeParams = quadTreeParams;
        // The smallest nodes look this far beyond their sides.
        looseMargin = MathF.Min(quadTreeParams.size.Width, quadTreeParams.size.Height) / (2 << quadTreeParams.maxDepth);
        entityPool = new ObjectPool<BuiltinCollisionEntity>(CreateEntityFunc, maxSize: 10000);
        compareColliders = colliderComparer.Compare;
    }

    public void InitEntity(Entity entity)
    {
        if (entities.ContainsKey(entity.ID))
            throw new ArgumentException($"The entity {entity} has joined the collision system already.");
        var collisionEntity = entityPool.Get();
        collisionEntity.Init(entity);
        entities.Add(entity.ID, collisionEntity);
    }

    public void UpdateEntityDetection(Entity entity)
    {
        // Detection is read anew in every check.
    }

    // The trees are placed anew in every step and find what has moved a little since. What has moved further is placed at once: what a
    // query finds must not depend on how a tree happens to be divided, which a restored level does not know.
    public void UpdateEntityPosition(Entity entity)
    {
        if (GetCollisionEntity(entity) is not { } collisionEntity)
            return;
        foreach (var collider in collisionEntity.Colliders)
        {
            var way = entity.Position - collider.PlacedPosition;
            if (MathF.Abs(way.X) >= looseMargin || MathF.Abs(way.Z) >= looseMargin)
                PlaceCollider(collider);
        }
    }

    public void UpdateEntitySize(Entity entity)
    {
        if (GetCollisionEntity(entity) is not { } collisionEntity)
            return;
        collisionEntity.UpdateEntitySize();
        foreach (var collider in collisionEntity.Colliders)
            PlaceCollider(collider);
    }

    public void DestroyEntity(Entity entity)
    {
        if (!entities.Remove(entity.ID, out var collisionEntity))
            return;
        collisionEntity.ClearColliders();
        entityTrash.Add(entity.ID, collisionEntity);
    }

    public IEntityCollider? CreateCustomCollider(Entity entity, ColliderConstructor constructor) =>
        GetCollisionEntity(entity)?.CreateCustomCollider(constructor);

    public bool RemoveCollider(Entity entity, string name) => GetCollisionEntity(entity)?.RemoveCollider(name) ?? false;

    public IEntityCollider? GetCollider(Entity entity, string name) => GetCollisionEntity(entity)?.GetCollider(name);

    public void AddCollider(Entity entity, IEntityCollider collider)
    {
        if (collider is BuiltinCollisionCollider builtin)
            GetCollisionEntity(entity)?.AddCollider(builtin);
    }

    public void GetCurrentCollisions(Entity entity, List<EntityCollision> collisions) =>
        GetCollisionEntity(entity)?.GetCurrentCollisions(collisions);

    /// <summary>The tree of an entity type's flag, or null while no collider of that type has joined.</summary>
    public QuadTreeCollider? GetCollisionQuadTree(int flag) => quadTrees.GetValueOrDefault(flag);

    private BuiltinCollisionEntity? GetCollisionEntity(Entity entity) => entities.GetValueOrDefault(entity.ID);

    private BuiltinCollisionEntity CreateEntityFunc()
    {
        var entity = new BuiltinCollisionEntity();
        entity.OnEntityColliderEnabled += InsertColliderToTree;
        entity.OnEntityColliderDisabled += RemoveColliderFromTree;
        entity.OnEntityColliderAdd += OnEntityColliderAddCallback;
        entity.OnEntityColliderRemove += OnEntityColliderRemoveCallback;
        return entity;
    }

    private void OnEntityColliderAddCallback(BuiltinCollisionEntity entity, BuiltinCollisionCollider collider)
    {
        if (collider.Enabled)
            InsertColliderToTree(entity, collider);
    }

    private void OnEntityColliderRemoveCallback(BuiltinCollisionEntity entity, BuiltinCollisionCollider collider)
    {
        if (collider.Enabled)
            RemoveColliderFromTree(entity, collider);
    }

    private void InsertColliderToTree(BuiltinCollisionEntity entity, BuiltinCollisionCollider collider)
    {
        var flag = entity.Entity.TypeCollisionFlag;
        if (!quadTrees.TryGetValue(flag, out var tree))
            quadTrees.Add(flag, tree = CreateQuadTree());
        tree.Insert(collider);
        collider.PlacedPosition = collider.Entity.Position;
    }

    private void PlaceCollider(BuiltinCollisionCollider collider)
    {
        GetCollisionQuadTree(collider.Entity.TypeCollisionFlag)?.Update(collider);
        collider.PlacedPosition = collider.Entity.Position;
    }

    private void RemoveColliderFromTree(BuiltinCollisionEntity entity, BuiltinCollisionCollider collider) =>
        GetCollisionQuadTree(entity.Entity.TypeCollisionFlag)?.Remove(collider);

    private QuadTreeCollider CreateQuadTree() =>
        new(quadTreeParams.size, quadTreeParams.maxObjects, quadTreeParams.collapseObjects, quadTreeParams.maxDepth);
}
