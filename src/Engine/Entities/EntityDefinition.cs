namespace Lumo.Engine.Entities;

/// <summary>A kind of entity: its properties, and the behaviours that every hook of an entity goes through, in order.</summary>
public abstract partial class EntityDefinition(string nsp, string name) : Definition(nsp, name), ICachedDefinition
{
    private readonly DefinitionBehaviours<EntityBehaviourDefinition> behaviours = new();
    private NamespaceID? defaultModelID;

    // Gathered from the behaviours when the first entity asks.
    private AuraEffectDefinition[]? auras;
    private PropertyModifier[]? modifiers;

    /// <summary>One of <see cref="EntityTypes"/>.</summary>
    public abstract int Type { get; }

    public override string GetDefinitionType() => EngineDefinitionTypes.ENTITY;

    /// <summary>Looks the behaviours up. Until then the definition does nothing.</summary>
    public virtual void CacheContents(IGameContent content)
    {
        ClearCaches();
        behaviours.Cache(content.GetEntityBehaviourDefinition, id => Log.LogWarning($"Cannot find entity behaviour with ID {id}"));
    }

    public virtual void ClearCaches()
    {
        behaviours.Clear();
        ForgetAnswers();
        (auras, modifiers) = (null, null);
    }

    /// <summary>Takes effect when the contents are next cached.</summary>
    public void AddBehaviourID(NamespaceID behaviour) => behaviours.AddID(behaviour);
    public bool RemoveBehaviourID(NamespaceID behaviour) => behaviours.RemoveID(behaviour);

    /// <summary>Whether the behaviour is listed, known or not.</summary>
    public bool HasBehaviourID(NamespaceID id) => behaviours.HasID(id);
    public bool HasBehaviourID(EntityBehaviourDefinition behaviour) => HasBehaviour(behaviour.GetID());

    public bool HasBehaviour(NamespaceID id) => behaviours.Has(id);
    public bool HasBehaviour(EntityBehaviourDefinition behaviour) => behaviours.Has(behaviour);
    public bool HasBehaviour<T>() => behaviours.Has<T>();
    public T? GetBehaviour<T>() => behaviours.Get<T>();
    public T[] GetBehaviours<T>() => behaviours.GetAll<T>();
    public int GetBehaviourCount() => behaviours.Count;
    public EntityBehaviourDefinition GetBehaviourAt(int index) => behaviours[index];

    public AuraEffectDefinition[] GetAuras() => auras ??= [.. behaviours.SelectMany(behaviour => behaviour.GetAuras())];
    public PropertyModifier[] GetModifiers() => modifiers ??= [.. behaviours.SelectMany(behaviour => behaviour.GetModifiers())];

    /// <summary>The model that the data name, else the one called after the entity, as the behaviours change it.</summary>
    public NamespaceID GetModelID()
    {
        if (!TryGetProperty(EngineEntityProps.MODEL_ID, out var modelID) || !NamespaceID.IsValid(modelID))
            modelID = defaultModelID ??= GetID().ToModelID(EngineModelID.TYPE_ENTITY);
        foreach (var behaviour in behaviours)
            modelID = behaviour.GetModelID(modelID);
        return modelID;
    }
}
