/*
 * Registers the entities that take part in collisions and files their colliders into one quad tree
 * per type flag. An entity joins through InitEntity, which ties a pooled BuiltinCollisionEntity to
 * it; calls that go through entity.CollisionEntity do nothing for an entity without one. The
 * events wired in CreateEntityFunc carry colliders into and out of the trees as they are added,
 * removed, enabled or disabled. Moves are only noted at first, and FollowMoves later passes them
 * on in one go.
 */
namespace Lumo.Engine.Collisions;

/// <summary>The collision system of a level: one loose quad tree for each entity type.</summary>
public sealed partial class BuiltinCollisionSystem : ICollisionSystem
{
    private readonly ObjectPool<BuiltinCollisionEntity> entityPool;
    private readonly Dictionary<long, BuiltinCollisionEntity> entities = [];
    private readonly Dictionary<long, BuiltinCollisionEntity> entityTrash = [];

    // By type flag, not by the time of joining: a restored level goes through them in the same order.
    private readonly SortedList<int, QuadTreeCollider> quadTrees = [];
    private readonly QuadTreeParams quadTreeParams;

    // Who has moved since the trees last looked. They look before they search, and anew at everyone in each step.
    private readonly List<BuiltinCollisionEntity> moved = [];
    private int moveRound = 1;

    public BuiltinCollisionSystem(QuadTreeParams quadTreeParams)
    {
        this.quadTreeParams = quadTreeParams;
        entityPool = new ObjectPool<BuiltinCollisionEntity>(CreateEntityFunc, static entity => entity.Reset(), maxSize: 10000);
        compareColliders = colliderComparer.Compare;
    }

    public void InitEntity(Entity entity)
    {
        // Checked before the pool is touched, so a refused call takes no object out of it and
        // leaves the entity's present CollisionEntity alone.
        if (entities.ContainsKey(entity.ID))
            throw new ArgumentException($"The entity {entity} has joined the collision system already.");
        var collisionEntity = entityPool.Get();
        collisionEntity.Init(entity);
        entities.Add(entity.ID, collisionEntity);
        entity.CollisionEntity = collisionEntity;
    }

    public void UpdateEntityDetection(Entity entity)
    {
        // Detection is read anew in every check, but not everybody's side.
        if (entity.CollisionEntity is not null)
            GetCollisionQuadTree(entity.TypeCollisionFlag)?.ForgetFactions();
    }

    public void UpdateEntityPosition(Entity entity)
    {
        if (entity.CollisionEntity is not { } collisionEntity || collisionEntity.LastMove == moveRound)
            return;
        // The mark keeps the list free of duplicates: an entity that moves three times in a round
        // is listed once. That is enough, because the update itself waits for FollowMoves.
        collisionEntity.LastMove = moveRound;
        moved.Add(collisionEntity);
    }

    public void UpdateEntitySize(Entity entity) => entity.CollisionEntity?.UpdateEntitySize();

    public void DestroyEntity(Entity entity)
    {
        if (!entities.Remove(entity.ID, out var collisionEntity))
            return;
        entity.CollisionEntity = null;
        collisionEntity.ClearColliders();
        // Goes to the trash and not back to the pool, so InitEntity cannot hand this object to
        // another entity yet.
        entityTrash.Add(entity.ID, collisionEntity);
    }

    public IEntityCollider? CreateCustomCollider(Entity entity, ColliderConstructor constructor) =>
        entity.CollisionEntity?.CreateCustomCollider(constructor);

    public bool RemoveCollider(Entity entity, string name) => entity.CollisionEntity?.RemoveCollider(name) ?? false;

    public IEntityCollider? GetCollider(Entity entity, string name) => entity.CollisionEntity?.GetCollider(name);

    public void AddCollider(Entity entity, IEntityCollider collider)
    {
        // A collider of another implementation is passed over without an error, since the trees
        // hold BuiltinCollisionCollider only.
        if (collider is BuiltinCollisionCollider builtin)
            entity.CollisionEntity?.AddCollider(builtin);
    }

    public void GetCurrentCollisions(Entity entity, List<EntityCollision> collisions) =>
        entity.CollisionEntity?.GetCurrentCollisions(collisions);

    /// <summary>The tree of an entity type's flag, or null while no collider of that type has joined.</summary>
    public QuadTreeCollider? GetCollisionQuadTree(int flag) => quadTrees.GetValueOrDefault(flag);

    private void FollowMoves()
    {
        if (moved.Count == 0)
            return;
        foreach (var entity in moved)
            entity.UpdateEntityPosition();
        ForgetMoves();
    }

    private void ForgetMoves()
    {
        moved.Clear();
        // Makes every LastMove mark stale without visiting the entities: one marked in round 5 can
        // be noted again in round 6. Clearing the list alone would leave it shut out.
        moveRound++;
    }

    private BuiltinCollisionEntity CreateEntityFunc()
    {
        var entity = new BuiltinCollisionEntity();
        // Wired once for each object created. Doing it in InitEntity would add the handlers again
        // whenever a pooled object is reused.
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
        // TreeItem is set while the collider lies in a tree, so a collider that is both added and
        // enabled is still inserted once.
        if (collider.TreeItem is not null)
            return;
        var flag = entity.Entity.TypeCollisionFlag;
        if (!quadTrees.TryGetValue(flag, out var tree))
            quadTrees.Add(flag, tree = CreateQuadTree());
        collider.TreeItem = tree.Insert(collider);
        tree.ForgetFactions();
    }

    private void RemoveColliderFromTree(BuiltinCollisionEntity entity, BuiltinCollisionCollider collider)
    {
        if (collider.TreeItem is not { } item)
            return;
        // The entry leads to its own tree, so removal does not depend on the entity's present type
        // flag.
        item.Node.Tree.Remove(item);
        // The tree has put the entry back into its pool, where it may soon serve another collider,
        // so the reference must not be kept.
        collider.TreeItem = null;
    }

    private QuadTreeCollider CreateQuadTree() =>
        new(quadTreeParams.size, quadTreeParams.maxObjects, quadTreeParams.collapseObjects, quadTreeParams.maxDepth);
}
