namespace Lumo.Engine.Armors;

/// <summary>A kind of armor: its properties, its colliders and its behaviours.</summary>
public class ArmorDefinition(string nsp, string name, ColliderConstructor[] colliderConstructors) : Definition(nsp, name), ICachedDefinition
{
    private readonly DefinitionBehaviours<ArmorBehaviourDefinition> behaviours = new();

    public override string GetDefinitionType() => EngineDefinitionTypes.ARMOR;

    /// <summary>Looks the behaviours up. Unknown ones are left out.</summary>
    public virtual void CacheContents(IGameContent content) => behaviours.Cache(content.GetArmorBehaviourDefinition);
    public virtual void ClearCaches() => behaviours.Clear();

    /// <summary>The colliders that the armor adds to its wearer.</summary>
    public virtual IEnumerable<ColliderConstructor> GetColliderConstructors(Entity entity, NamespaceID slot) => colliderConstructors;

    /// <summary>Takes effect when the contents are next cached.</summary>
    public void AddBehaviourID(NamespaceID behaviour) => behaviours.AddID(behaviour);
    public bool RemoveBehaviourID(NamespaceID behaviour) => behaviours.RemoveID(behaviour);

    /// <summary>Whether the behaviour is listed, known or not.</summary>
    public bool HasBehaviourID(NamespaceID id) => behaviours.HasID(id);
    public bool HasBehaviourID(ArmorBehaviourDefinition behaviour) => HasBehaviour(behaviour.GetID());

    public bool HasBehaviour(NamespaceID id) => behaviours.Has(id);
    public bool HasBehaviour(ArmorBehaviourDefinition behaviour) => behaviours.Has(behaviour);
    public bool HasBehaviour<T>() => behaviours.Has<T>();
    public T? GetBehaviour<T>() => behaviours.Get<T>();
    public T[] GetBehaviours<T>() => behaviours.GetAll<T>();
    public int GetBehaviourCount() => behaviours.Count;
    public ArmorBehaviourDefinition GetBehaviourAt(int index) => behaviours[index];

    public AuraEffectDefinition[] GetAuras() => [.. behaviours.SelectMany(behaviour => behaviour.GetAuras())];
    public NamespaceID GetModelID() => GetID().ToModelID(EngineModelID.TYPE_ARMOR);

    public void PostUpdate(Armor armor)
    {
        foreach (var behaviour in behaviours)
            behaviour.PostUpdate(armor);
    }
}
