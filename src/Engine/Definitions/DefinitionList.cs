using System.Collections.Concurrent;
using System.Collections.Immutable;

namespace Lumo.Engine.Definitions;

/// <summary>Definitions of one kind, in the order of adding.</summary>
public class DefinitionList
{
    private readonly List<Definition> definitions = [];
    private readonly Dictionary<NamespaceID, Definition> firstByID = [];
    // Filled when asked for, which several levels may do at once.
    private readonly ConcurrentDictionary<Type, object> byClass = [];

    public void Add(Definition definition)
    {
        definitions.Add(definition);
        firstByID.TryAdd(definition.GetID(), definition);
        byClass.Clear();
    }

    public void Clear()
    {
        definitions.Clear();
        firstByID.Clear();
        byClass.Clear();
    }

    public ImmutableArray<Definition> GetAllDefinitions() => GetAllDefinitions<Definition>();

    public ImmutableArray<T> GetAllDefinitions<T>() where T : Definition
    {
        // Kept, boxed, since buffs are added by class in the middle of a tick.
        if (!byClass.TryGetValue(typeof(T), out var known))
            byClass[typeof(T)] = known = definitions.OfType<T>().ToImmutableArray();
        return (ImmutableArray<T>)known;
    }

    public Definition? GetDefinition(NamespaceID? id) => GetDefinition<Definition>(id);

    /// <summary>The first of that class with that identifier.</summary>
    public T? GetDefinition<T>(NamespaceID? id) where T : Definition
    {
        if (id is null || !firstByID.TryGetValue(id, out var first))
            return null;
        return first as T ?? FindLater<T>(id);
    }

    // Apart, since its closure would cost every look-up an allocation.
    private T? FindLater<T>(NamespaceID id) where T : Definition =>
        definitions.OfType<T>().FirstOrDefault(definition => definition.GetID() == id);
}
