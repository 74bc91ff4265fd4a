/*
 * Tracks which entities occupy which layers of the cell, in one map from layer to entities and a
 * mirror from entity to layers. Questions from either side thus take one lookup, but a change must
 * reach both maps. The order of adding decides which entity GetLayerEntity gives and how the
 * returned arrays are sorted.
 */
namespace Lumo.Engine.Grids;

public partial class LawnGrid
{
    // Both maps hold the same pairs and no empty lists. Lists, since a cell holds few and "the first" must be the same in every run.
    private readonly OrderedDictionary<NamespaceID, List<Entity>> layerEntities = [];
    private readonly OrderedDictionary<Entity, List<NamespaceID>> reverseLayerEntities = [];

    /// <summary>
    /// Adding a pair again changes nothing, and the entity keeps its place in the layer's order.
    /// </summary>
    public void AddLayerEntity(NamespaceID layer, Entity entity)
    {
        Add(layerEntities, layer, entity);
        Add(reverseLayerEntities, entity, layer);
    }

    public void RemoveLayerEntity(NamespaceID layer, Entity entity)
    {
        Remove(layerEntities, layer, entity);
        Remove(reverseLayerEntities, entity, layer);
    }

    /// <summary>Takes the entity off all its layers.</summary>
    public void RemoveGridEntity(Entity entity)
    {
        // The entity's list leaves the reverse map first, so the loop walks a list that the
        // removals below do not touch.
        if (!reverseLayerEntities.Remove(entity, out var layers))
            return;
        foreach (var layer in layers)
            Remove(layerEntities, layer, entity);
    }

    /// <summary>The entity that has been longest on the layer.</summary>
    public Entity? GetLayerEntity(NamespaceID layer) => layerEntities.TryGetValue(layer, out var entities) ? entities[0] : null;

    /// <summary>
    /// A copy, so layers may change while the caller walks it.
    /// </summary>
    public Entity[] GetLayerEntities(NamespaceID layer) => layerEntities.TryGetValue(layer, out var entities) ? [.. entities] : [];

    /// <summary>
    /// Appends to the results without clearing them, so a caller that reuses a list has to empty it
    /// first.
    /// </summary>
    public void GetLayerEntities(NamespaceID layer, List<Entity> results)
    {
        if (layerEntities.TryGetValue(layer, out var entities))
            results.AddRange(entities);
    }

    public bool IsEntityOnLayer(Entity entity, NamespaceID layer) =>
        layerEntities.TryGetValue(layer, out var entities) && entities.Contains(entity);

    public bool HasEntity(Entity entity) => reverseLayerEntities.ContainsKey(entity);
    public bool IsEmpty() => layerEntities.Count == 0;

    public Entity[] GetEntities() => [.. reverseLayerEntities.Keys];
    public NamespaceID[] GetLayers() => [.. layerEntities.Keys];
    public void GetLayersNonAlloc(List<NamespaceID> results) => results.AddRange(layerEntities.Keys);
    public NamespaceID[] GetEntityLayers(Entity entity) => reverseLayerEntities.TryGetValue(entity, out var layers) ? [.. layers] : [];

    public void GetEntityLayersNonAlloc(Entity entity, List<NamespaceID> results)
    {
        if (reverseLayerEntities.TryGetValue(entity, out var layers))
            results.AddRange(layers);
    }

    private static void Add<TKey, T>(OrderedDictionary<TKey, List<T>> map, TKey key, T item) where TKey : notnull
    {
        if (!map.TryGetValue(key, out var items))
            map.Add(key, items = []);
        // A duplicate would outlive a removal, since List.Remove takes out only the first match.
        if (!items.Contains(item))
            items.Add(item);
    }

    private static void Remove<TKey, T>(OrderedDictionary<TKey, List<T>> map, TKey key, T item) where TKey : notnull
    {
        // When the last item goes, its key goes too. An empty list left behind would make
        // entities[0] throw in GetLayerEntity, and IsEmpty and HasEntity would still count it.
        if (map.TryGetValue(key, out var items) && items.Remove(item) && items.Count == 0)
            map.Remove(key);
    }
}
