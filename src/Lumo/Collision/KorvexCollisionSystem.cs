/*
 * Keeps a physics body for each entity under the entity's id and passes calls about the entity on
 * to it. Update empties the trash, steps the physics space and then lets the bodies report their
 * contacts. DestroyEntity switches a body off and moves it to entityTrash, where Find still
 * reaches it until the next Update. EmptyTrash then resets it and queues it for
 * CreateCollisionEntity to use again.
 */
using Lumo.Platform.Physics;
using Lumo.Platform.Scenes;

namespace Lumo.Collision;

/// <summary>A collision system that lets the presentation's physics find out who overlaps whom.</summary>
public sealed partial class KorvexCollisionSystem : Component, ICollisionSystem
{
    /// <summary>
    /// A fixed limit for overlapBuffer, but only the starting capacity of simulateBuffer, which
    /// grows when needed.
    /// </summary>
    private const int MOST_HITS = 2048;

    public SceneObject? collisionEntityTemplate;
    public SceneObject? entityRoot;

    private readonly TriggerBox[] overlapBuffer = new TriggerBox[MOST_HITS];
    private readonly List<KorvexCollisionEntity> simulateBuffer = new(MOST_HITS);
    /// <summary>
    /// Ordered, so that bodies are simulated and saved in the order in which they were added.
    /// </summary>
    private readonly OrderedDictionary<long, KorvexCollisionEntity> entities = [];
    private readonly OrderedDictionary<long, KorvexCollisionEntity> entityTrash = [];
    private readonly Queue<KorvexCollisionEntity> disabledEntities = [];

    private PhysicsSpace Space => Tree.Share<PhysicsSpace>();

    public void Update()
    {
        EmptyTrash();
        Space.Step();
        simulateBuffer.Clear();
        // Contacts may create or destroy entities, which changes the dictionary, so the loop runs
        // over a copy. An entity added meanwhile has its first turn in the next Update.
        simulateBuffer.AddRange(entities.Values);
        foreach (var entity in simulateBuffer)
            entity.Simulate();
    }

    public void InitEntity(Entity entity)
    {
        var collisionEntity = CreateCollisionEntity();
        // Init comes before the main collider, which takes its layer and size from the entity. An
        // id that is already present makes Add throw.
        collisionEntity.Init(entity);
        collisionEntity.CreateMainCollider(EntityCollisionHelper.NAME_MAIN);
        entities.Add(entity.ID, collisionEntity);
    }

    public void UpdateEntityDetection(Entity entity)
    {
        // Who may be met is asked with every contact.
    }

    public void UpdateEntityPosition(Entity entity) => Find(entity)?.UpdateEntityPosition();
    public void UpdateEntitySize(Entity entity) => Find(entity)?.UpdateEntitySize();

    public void DestroyEntity(Entity entity)
    {
        if (!entities.Remove(entity.ID, out var collisionEntity))
            return;
        collisionEntity.Object.Active = false;
        // The colliders and contacts stay as they are until EmptyTrash, so they can still be asked
        // for and saved.
        entityTrash.Add(entity.ID, collisionEntity);
    }

    public IEntityCollider? CreateCustomCollider(Entity entity, ColliderConstructor constructor) => Find(entity)?.CreateCustomCollider(constructor);
    public bool RemoveCollider(Entity entity, string name) => Find(entity)?.DestroyCollider(name) ?? false;
    public IEntityCollider? GetCollider(Entity entity, string name) => Find(entity)?.GetCollider(name);
    public void GetCurrentCollisions(Entity entity, List<EntityCollision> collisions) => Find(entity)?.GetCollisions(collisions);

    /// <summary>
    /// The living body wins when an id is also in the trash.
    /// </summary>
    private KorvexCollisionEntity? Find(Entity entity) => entities.GetValueOrDefault(entity.ID) ?? entityTrash.GetValueOrDefault(entity.ID);

    private KorvexCollisionEntity CreateCollisionEntity()
    {
        var entity = disabledEntities.TryDequeue(out var idle) ? idle : collisionEntityTemplate!.Copy(entityRoot ?? Object).Get<KorvexCollisionEntity>()!;
        entity.Object.Active = true;
        return entity;
    }

    private void EmptyTrash()
    {
        foreach (var entity in entityTrash.Values)
        {
            // A body that no longer exists cannot be used again, so it is only dropped from the
            // trash.
            if (!entity.Exists())
                continue;
            entity.ResetEntity();
            disabledEntities.Enqueue(entity);
        }
        entityTrash.Clear();
    }
}
