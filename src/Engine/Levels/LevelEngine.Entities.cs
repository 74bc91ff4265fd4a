namespace Lumo.Engine.Levels;

// An entity is updated and found while it is live. Once removed it lies in the trash until the next tick begins, where only its identifier
// still leads to it.
public partial class LevelEngine
{
    private readonly EntityRegistry entities = new();
    private readonly OrderedDictionary<long, Entity> entityTrash = [];
    private long currentEntityID = 1;

    /// <summary>Raised when the entity can be found, before it is initialised.</summary>
    public event Action<Entity>? OnEntitySpawn;
    public event Action<Entity>? OnEntityRemove;

    /// <summary>Raised when a spawn is complete.</summary>
    public event Action<Entity>? PostEntityEnabled;
    public event Action<Entity>? PostEntityDisabled;

    public long AllocEntityID() => currentEntityID++;
    public int NewEntitySeed() => entityRandom.Next();

    /// <summary>Spawns an entity that comes from anything. Without a seed it gets the level's next one.</summary>
    public Entity SpawnSourced(EntityDefinition definition, Vector3 pos, ILevelSourceReference? source, int seed, SpawnParams? param = null)
    {
        var entity = new Entity(this, AllocEntityID(), source, definition, seed) { Position = pos };
        InitEntityCollision(entity);
        param?.Apply(entity);
        // Nobody comes back from the trash.
        if (entity.Removed)
            return entity;

        entities.Add(entity);
        OnEntitySpawn?.Invoke(entity);
        entity.Init();
        // Some entities do their work at once and are gone.
        if (entity.Removed)
            return entity;
        IncreaseLevelObjectReference(entity, false);
        if (!entity.Removed)
            PostEntityEnabled?.Invoke(entity);
        return entity;
    }

    public Entity SpawnSourced(EntityDefinition definition, Vector3 pos, ILevelSourceReference? source, SpawnParams? param = null) =>
        SpawnSourced(definition, pos, source, NewEntitySeed(), param);

    /// <summary>Null when there is no such entity.</summary>
    public Entity? SpawnSourced(NamespaceID id, Vector3 pos, ILevelSourceReference? source, SpawnParams? param = null) =>
        FindSpawnDefinition(id) is { } definition ? SpawnSourced(definition, pos, source, param) : null;

    /// <summary>Spawns an entity that comes from another, or from nothing. Without a seed it gets the level's next one.</summary>
    public Entity Spawn(EntityDefinition definition, Vector3 pos, Entity? spawner, int seed, SpawnParams? param = null) =>
        SpawnSourced(definition, pos, spawner is null ? null : new EntitySourceReference(spawner), seed, param);

    public Entity Spawn(EntityDefinition definition, Vector3 pos, Entity? spawner, SpawnParams? param = null) =>
        Spawn(definition, pos, spawner, NewEntitySeed(), param);

    /// <summary>Null when there is no such entity.</summary>
    public Entity? Spawn(NamespaceID id, Vector3 pos, Entity? spawner, int seed, SpawnParams? param = null) =>
        FindSpawnDefinition(id) is { } definition ? Spawn(definition, pos, spawner, seed, param) : null;

    public Entity? Spawn(NamespaceID id, Vector3 pos, Entity? spawner, SpawnParams? param = null) =>
        FindSpawnDefinition(id) is { } definition ? Spawn(definition, pos, spawner, param) : null;

    /// <summary>The level's part of a removal. To remove an entity, call <see cref="Entity.Remove"/>.</summary>
    public void RemoveEntity(Entity entity)
    {
        entities.Remove(entity);
        entityTrash.Add(entity.ID, entity);
        RemoveEntityCollision(entity);
        DecreaseLevelObjectReference(entity);
        OnEntityRemove?.Invoke(entity);
        PostEntityDisabled?.Invoke(entity);
    }

    private EntityDefinition? FindSpawnDefinition(NamespaceID id)
    {
        var definition = Content.GetEntityDefinition(id);
        if (definition is null)
            Log.LogException(new MissingDefinitionException($"Trying to spawn an entity with a missing entity definition {id}."));
        return definition;
    }

    private void WriteEntitiesToSerializable(SerializableLevel seri)
    {
        seri.currentEntityID = currentEntityID;
        seri.entities = [.. entities.All.Select(entity => entity.ToSerializable())];
        seri.entityTrash = [.. entityTrash.Values.Select(entity => entity.ToSerializable())];
    }

    private void CreateEntitiesFromSerializable(SerializableLevel seri)
    {
        currentEntityID = seri.currentEntityID;
        foreach (var saved in seri.entities ?? [])
        {
            if (Entity.CreateFromSerializable(saved, this) is { } entity)
                entities.Add(entity);
        }
        foreach (var saved in seri.entityTrash ?? [])
        {
            if (Entity.CreateFromSerializable(saved, this) is not { } entity)
                continue;
            entity.Removed = true;
            entityTrash.Add(entity.ID, entity);
        }
    }

    private void ReadEntitiesFromSerializable(SerializableLevel seri)
    {
        foreach (var saved in seri.entities ?? [])
        {
            if (!entities.TryGet(saved.id, out var entity))
                continue;
            entity.LoadFromSerializable(saved);
            IncreaseLevelObjectReference(entity, true);
        }
        foreach (var saved in seri.entityTrash ?? [])
            FindEntityInTrash(saved.id)?.LoadFromSerializable(saved);
    }
}
