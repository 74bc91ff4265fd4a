/*
 * Files each definition under the kind it reports itself, in one DefinitionList per kind, and
 * answers look-ups by going to that list first.
 */
using System.Collections.Immutable;

namespace Lumo.Engine.Definitions;

/// <summary>Definitions by kind and identifier.</summary>
public class DefinitionGroup : IGameContent
{
    private readonly OrderedDictionary<string, DefinitionList> lists = [];

    public void Add(Definition? definition)
    {
        if (definition is null)
            return;
        var type = definition.GetDefinitionType();
        // A kind's list is made with its first definition, which also fixes the kind's place in
        // the order.
        if (!lists.TryGetValue(type, out var list))
            lists.Add(type, list = new DefinitionList());
        list.Add(definition);
    }

    /// <summary>
    /// An unknown kind gives null, just like an unknown identifier.
    /// </summary>
    public T? GetDefinition<T>(string type, NamespaceID? id) where T : Definition =>
        lists.TryGetValue(type, out var list) ? list.GetDefinition<T>(id) : null;

    public ImmutableArray<T> GetDefinitions<T>(string type) where T : Definition =>
        lists.TryGetValue(type, out var list) ? list.GetAllDefinitions<T>() : [];

    /// <summary>All of them, the kinds in the order in which they first came.</summary>
    public ImmutableArray<Definition> GetDefinitions() => [.. lists.Values.SelectMany(list => list.GetAllDefinitions())];
}
