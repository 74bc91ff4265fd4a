namespace Lumo.Engine.Armors;

/// <summary>A kind of armor: its properties, its colliders and its behaviours.</summary>
public class ArmorDefinition(string nsp, string name, ColliderConstructor[] colliderConstructors) : Definition(nsp, name), ICachedDefinition
{
    private readonly List<NamespaceID> behaviours = [];
    private readonly List<ArmorBehaviourDefinition> behaviourCaches = [];

    public override string GetDefinitionType() => EngineDefinitionTypes.ARMOR;

    /// <summary>Looks the behaviours up. Unknown ones are left out.</summary>
    public virtual void CacheContents(IGameContent content)
    {
        behaviourCaches.Clear();
        foreach (var id in behaviours)
        {
            if (content.GetArmorBehaviourDefinition(id) is { } behaviour)
                behaviourCaches.Add(behaviour);
        }
    }

    public virtual void ClearCaches() => behaviourCaches.Clear();

    /// <summary>The colliders that the armor adds to its wearer.</summary>
    public virtual IEnumerable<ColliderConstructor> GetColliderConstructors(Entity entity, NamespaceID slot) => colliderConstructors;

    /// <summary>Takes effect when the contents are next cached.</summary>
    public void AddBehaviourID(NamespaceID behaviour) => behaviours.Add(behaviour);
    public bool RemoveBehaviourID(NamespaceID behaviour) => behaviours.Remove(behaviour);

    /// <summary>Whether the behaviour is listed, known or not.</summary>
    public bool HasBehaviourID(NamespaceID id) => behaviours.Contains(id);
    public bool HasBehaviourID(ArmorBehaviourDefinition behaviour) => HasBehaviour(behaviour.GetID());

    public bool HasBehaviour(NamespaceID id) => behaviourCaches.Exists(behaviour => behaviour.GetID() == id);
    public bool HasBehaviour(ArmorBehaviourDefinition behaviour) => behaviourCaches.Contains(behaviour);
    public bool HasBehaviour<T>() => GetBehaviour<T>() is not null;
    public T? GetBehaviour<T>() => behaviourCaches.OfType<T>().FirstOrDefault();
    public T[] GetBehaviours<T>() => [.. behaviourCaches.OfType<T>()];
    public int GetBehaviourCount() => behaviourCaches.Count;
    public ArmorBehaviourDefinition GetBehaviourAt(int index) => behaviourCaches[index];

    public AuraEffectDefinition[] GetAuras() => [.. behaviourCaches.SelectMany(behaviour => behaviour.GetAuras())];
    public NamespaceID GetModelID() => GetID().ToModelID(EngineModelID.TYPE_ARMOR);

    public void PostUpdate(Armor armor)
    {
        foreach (var behaviour in behaviourCaches)
            behaviour.PostUpdate(armor);
    }
}
