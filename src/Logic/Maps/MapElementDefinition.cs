/*
 * Holds the behaviours of a map element twice: as IDs, which are the lasting setup, and as
 * definitions resolved from them. CacheContents must run after the IDs are added, because clicks
 * and most lookups use only the resolved list. ClearCaches empties that list and keeps the IDs.
 */
namespace Lumo.Logic.Maps;

/// <summary>Something on a world map that can be clicked.</summary>
public abstract class MapElementDefinition(string nsp, string name) : Definition(nsp, name), ICachedDefinition
{
    private readonly List<NamespaceID> behaviours = [];
    private readonly List<MapElementBehaviourDefinition> behaviourCaches = [];

    public sealed override string GetDefinitionType() => LogicDefinitionTypes.MAP_ELEMENT;

    public virtual void CacheContents(IGameContent content)
    {
        // Starts afresh, so caching twice does not run each behaviour twice per click.
        behaviourCaches.Clear();
        foreach (var id in behaviours)
        {
            // An unknown ID is logged and skipped, so cached indexes can differ from ID positions.
            if (content.GetMapElementBehaviourDefinition(id) is { } behaviour)
                behaviourCaches.Add(behaviour);
            else
                Log.LogWarning($"Cannot find map element behaviour with ID {id}");
        }
    }

    public virtual void ClearCaches() => behaviourCaches.Clear();

    /// <summary>
    /// Takes effect on clicks only after the next CacheContents.
    /// </summary>
    public void AddBehaviourID(NamespaceID behaviour) => behaviours.Add(behaviour);
    public bool RemoveBehaviourID(NamespaceID behaviour) => behaviours.Remove(behaviour);
    public bool HasBehaviourID(NamespaceID id) => behaviours.Contains(id);
    public bool HasBehaviourID(MapElementBehaviourDefinition behaviour) => HasBehaviour(behaviour.GetID());
    public bool HasBehaviour(NamespaceID id) => behaviourCaches.Exists(behaviour => behaviour.GetID() == id);
    public bool HasBehaviour(MapElementBehaviourDefinition behaviour) => behaviourCaches.Contains(behaviour);
    public bool HasBehaviour<T>() => behaviourCaches.Exists(static behaviour => behaviour is T);
    /// <summary>
    /// Returns the first match in ID order.
    /// </summary>
    public T? GetBehaviour<T>() => behaviourCaches.OfType<T>().FirstOrDefault();
    public T[] GetBehaviours<T>() => [.. behaviourCaches.OfType<T>()];
    public MapElementBehaviourDefinition GetBehaviourAt(int index) => behaviourCaches[index];
    public int GetBehaviourCount() => behaviourCaches.Count;

    /// <summary>
    /// Runs the behaviours in ID order; before caching, a click does nothing.
    /// </summary>
    public void OnClick(IMapElement element)
    {
        foreach (var behaviour in behaviourCaches)
            behaviour.OnClick(element);
    }
}
