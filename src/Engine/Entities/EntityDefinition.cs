namespace Lumo.Engine.Entities;

/// <summary>A kind of entity: its properties, and the behaviours that every hook of an entity goes through, in order.</summary>
public abstract partial class EntityDefinition(string nsp, string name) : Definition(nsp, name), ICachedDefinition
{
    private readonly List<NamespaceID> behaviours = [];
    private readonly List<EntityBehaviourDefinition> behaviourCaches = [];

    /// <summary>One of <see cref="EntityTypes"/>.</summary>
    public abstract int Type { get; }

    public override string GetDefinitionType() => EngineDefinitionTypes.ENTITY;

    /// <summary>Looks the behaviours up. Until then the definition does nothing.</summary>
    public virtual void CacheContents(IGameContent content)
    {
        behaviourCaches.Clear();
        foreach (var id in behaviours)
        {
            if (content.GetEntityBehaviourDefinition(id) is { } behaviour)
                behaviourCaches.Add(behaviour);
            else
                Log.LogWarning($"Cannot find entity behaviour with ID {id}");
        }
    }

    public virtual void ClearCaches() => behaviourCaches.Clear();

    /// <summary>Takes effect when the contents are next cached.</summary>
    public void AddBehaviourID(NamespaceID behaviour) => behaviours.Add(behaviour);
    public bool RemoveBehaviourID(NamespaceID behaviour) => behaviours.Remove(behaviour);

    /// <summary>Whether the behaviour is listed, known or not.</summary>
    public bool HasBehaviourID(NamespaceID id) => behaviours.Contains(id);
    public bool HasBehaviourID(EntityBehaviourDefinition behaviour) => HasBehaviour(behaviour.GetID());

    public bool HasBehaviour(NamespaceID id)
    {
        foreach (var behaviour in behaviourCaches)
        {
            if (behaviour.GetID() == id)
                return true;
        }
        return false;
    }

    public bool HasBehaviour(EntityBehaviourDefinition behaviour) => behaviourCaches.Contains(behaviour);
    public bool HasBehaviour<T>() => GetBehaviour<T>() is not null;

    public T? GetBehaviour<T>()
    {
        foreach (var behaviour in behaviourCaches)
        {
            if (behaviour is T found)
                return found;
        }
        return default;
    }

    public T[] GetBehaviours<T>() => [.. behaviourCaches.OfType<T>()];
    public int GetBehaviourCount() => behaviourCaches.Count;
    public EntityBehaviourDefinition GetBehaviourAt(int index) => behaviourCaches[index];

    public AuraEffectDefinition[] GetAuras() => [.. behaviourCaches.SelectMany(behaviour => behaviour.GetAuras())];
    public PropertyModifier[] GetModifiers() => [.. behaviourCaches.SelectMany(behaviour => behaviour.GetModifiers())];

    /// <summary>The model that the data name, else the one called after the entity, as the behaviours change it.</summary>
    public NamespaceID GetModelID()
    {
        if (!TryGetProperty(EngineEntityProps.MODEL_ID, out var modelID) || !NamespaceID.IsValid(modelID))
            modelID = GetID().ToModelID(EngineModelID.TYPE_ENTITY);
        foreach (var behaviour in behaviourCaches)
            modelID = behaviour.GetModelID(modelID);
        return modelID;
    }
}
