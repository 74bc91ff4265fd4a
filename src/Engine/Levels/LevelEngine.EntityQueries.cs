namespace Lumo.Engine.Levels;

// All in ascending order of identifiers. Predicates run while the entities are walked, so they must neither spawn nor remove.
public partial class LevelEngine
{
    /// <summary>The live entities, without a copy.</summary>
    public EntitySequence EnumerateEntities() => new(entities.All);

    /// <summary>The live entities of one type, without a copy.</summary>
    public EntitySequence EnumerateEntities(int type) => new(entities.OfType(type));

    /// <summary>The live entities of any of the types, or all of them when none is named.</summary>
    public Entity[] GetEntities(params int[]? filterTypes) => filterTypes switch
    {
        null or [] => [.. entities.All],
        [var type] => [.. entities.OfType(type)],
        _ => FindEntities(entity => Array.IndexOf(filterTypes, entity.Type) >= 0),
    };

    public Entity[] FindEntities(Func<Entity, bool> predicate) => [.. entities.All.Where(predicate)];
    public Entity[] FindEntities(EntityDefinition? definition) =>
        definition is null ? [] : [.. entities.OfDefinition(definition.GetID()).Where(entity => entity.Definition == definition)];
    public Entity[] FindEntities(NamespaceID? id) => NamespaceID.IsValid(id) ? [.. entities.OfDefinition(id)] : [];

    /// <summary>Appends to the results.</summary>
    public void FindEntitiesNonAlloc(Func<Entity, bool> predicate, List<Entity> results)
    {
        foreach (var entity in entities)
        {
            if (predicate(entity))
                results.Add(entity);
        }
    }

    public int GetEntityCount(Func<Entity, bool> predicate)
    {
        var count = 0;
        foreach (var entity in entities)
        {
            if (predicate(entity))
                count++;
        }
        return count;
    }

    public int GetEntityCount(EntityDefinition? definition)
    {
        if (definition is null)
            return 0;
        var count = 0;
        foreach (var entity in entities.OfDefinition(definition.GetID()))
        {
            if (entity.Definition == definition)
                count++;
        }
        return count;
    }

    public int GetEntityCount(NamespaceID? id) => NamespaceID.IsValid(id) ? entities.OfDefinition(id).Count : 0;

    /// <summary>Also finds an entity that was removed since the tick began.</summary>
    public Entity? FindEntityByID(long id) => entities.TryGet(id, out var entity) ? entity : FindEntityInTrash(id);
    public Entity? FindEntityInTrash(long id) => entityTrash.GetValueOrDefault(id);

    public Entity? FindFirstEntity(Func<Entity, bool> predicate)
    {
        foreach (var entity in entities)
        {
            if (predicate(entity))
                return entity;
        }
        return null;
    }

    public Entity? FindFirstEntity(EntityDefinition? definition)
    {
        if (definition is null)
            return null;
        foreach (var entity in entities.OfDefinition(definition.GetID()))
        {
            if (entity.Definition == definition)
                return entity;
        }
        return null;
    }

    public Entity? FindFirstEntity(NamespaceID? id) =>
        NamespaceID.IsValid(id) && entities.OfDefinition(id) is [var first, ..] ? first : null;

    /// <summary>Of equal ones the last.</summary>
    public Entity? FindFirstEntityWithTheLeast<TKey>(Func<Entity, bool> predicate, Func<Entity, TKey> keySelector) =>
        FindExtreme(predicate, keySelector, 1);

    /// <summary>Of equal ones the last.</summary>
    public Entity? FindFirstEntityWithTheMost<TKey>(Func<Entity, bool> predicate, Func<Entity, TKey> keySelector) =>
        FindExtreme(predicate, keySelector, -1);

    public bool EntityExists(Func<Entity, bool> predicate) => FindFirstEntity(predicate) is not null;
    public bool EntityExists(long id) => entities.TryGet(id, out _);
    public bool EntityExists(EntityDefinition? definition) => FindFirstEntity(definition) is not null;
    public bool EntityExists(NamespaceID? id) => FindFirstEntity(id) is not null;

    private Entity? FindExtreme<TKey>(Func<Entity, bool> predicate, Func<Entity, TKey> keySelector, int sign)
    {
        Entity? found = null;
        TKey foundKey = default!;
        foreach (var entity in entities)
        {
            if (!predicate(entity))
                continue;
            var key = keySelector(entity);
            if (found is not null && Comparer<TKey>.Default.Compare(foundKey, key) * sign < 0)
                continue;
            found = entity;
            foundKey = key;
        }
        return found;
    }
}
