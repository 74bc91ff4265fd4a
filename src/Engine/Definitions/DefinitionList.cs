using System.Collections.Immutable;

namespace Lumo.Engine.Definitions;

/// <summary>Definitions of one kind, in the order of adding.</summary>
public class DefinitionList
{
    private readonly List<Definition> _definitions = [];
    private readonly Dictionary<NamespaceID, Definition> _firstByID = [];
    private readonly Dictionary<Type, object> _byClass = [];

    public void Add(Definition definition)
    {
        _definitions.Add(definition);
        _firstByID.TryAdd(definition.GetID(), definition);
        _byClass.Clear();
    }

    public void Clear()
    {
        _definitions.Clear();
        _firstByID.Clear();
        _byClass.Clear();
    }

    public ImmutableArray<Definition> GetAllDefinitions() => GetAllDefinitions<Definition>();

    public ImmutableArray<T> GetAllDefinitions<T>() where T : Definition
    {
        // Kept, boxed, since buffs are added by class in the middle of a tick.
        if (!_byClass.TryGetValue(typeof(T), out var known))
            _byClass[typeof(T)] = known = _definitions.OfType<T>().ToImmutableArray();
        return (ImmutableArray<T>)known;
    }

    public Definition? GetDefinition(NamespaceID? id) => GetDefinition<Definition>(id);

    /// <summary>The first of that class with that identifier.</summary>
    public T? GetDefinition<T>(NamespaceID? id) where T : Definition
    {
        if (id is null || !_firstByID.TryGetValue(id, out var first))
            return null;
        return first as T ?? _definitions.OfType<T>().FirstOrDefault(definition => definition.GetID() == id);
    }
}
