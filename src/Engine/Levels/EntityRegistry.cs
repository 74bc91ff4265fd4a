/*
 * Finds live entities by identifier, type or definition without a scan. Add and Remove keep the
 * identifier map and the sorted lists in step, and both rely on the binary search in IndexOf. The
 * lists are handed out themselves, not as copies: callers must not change them, and a foreach over
 * one throws if it is changed meanwhile.
 */
using System.Diagnostics.CodeAnalysis;
using System.Runtime.InteropServices;

namespace Lumo.Engine.Levels;

/// <summary>The live entities, filed by identifier, by type and by definition, each list in ascending order of identifiers.</summary>
internal sealed class EntityRegistry
{
    /// <summary>
    /// Shared by lookups that find nothing; an entity added to it would turn up under each unused
    /// type and definition.
    /// </summary>
    private static readonly List<Entity> none = [];

    private readonly Dictionary<long, Entity> byID = [];
    private readonly List<Entity> all = [];
    private readonly Dictionary<int, List<Entity>> byType = [];
    private readonly Dictionary<NamespaceID, List<Entity>> byDefinition = [];

    public List<Entity> All => all;
    public List<Entity> OfType(int type) => byType.GetValueOrDefault(type, none);
    public List<Entity> OfDefinition(NamespaceID id) => byDefinition.GetValueOrDefault(id, none);

    public bool TryGet(long id, [NotNullWhen(true)] out Entity? entity) => byID.TryGetValue(id, out entity);

    /// <summary>Fails when the identifier is taken.</summary>
    public void Add(Entity entity)
    {
        // Comes first because Dictionary.Add throws on a taken identifier, before any list has
        // changed.
        byID.Add(entity.ID, entity);
        Insert(all, entity);
        Insert(ListOf(byType, entity.Type), entity);
        Insert(ListOf(byDefinition, entity.Definition.GetID()), entity);
    }

    public bool Remove(Entity entity)
    {
        if (!byID.Remove(entity.ID))
            return false;
        RemoveFrom(all, entity);
        // The type and the definition must be the same as at Add, or the entity is sought in the
        // wrong list.
        RemoveFrom(byType[entity.Type], entity);
        RemoveFrom(byDefinition[entity.Definition.GetID()], entity);
        return true;
    }

    public List<Entity>.Enumerator GetEnumerator() => all.GetEnumerator();

    /// <summary>
    /// Creates a missing list right in its dictionary slot, with a single lookup. Lists that become
    /// empty later stay there for reuse.
    /// </summary>
    private static List<Entity> ListOf<TKey>(Dictionary<TKey, List<Entity>> lists, TKey key) where TKey : notnull =>
        CollectionsMarshal.GetValueRefOrAddDefault(lists, key, out _) ??= [];

    // New entities have the highest identifier; only a save may bring them in another order.
    private static void Insert(List<Entity> list, Entity entity)
    {
        // Appending needs no search. When 5 arrives after 3 and 9, it goes in at index 1 instead.
        if (list.Count == 0 || list[^1].ID < entity.ID)
            list.Add(entity);
        else
            list.Insert(IndexOf(list, entity.ID), entity);
    }

    /// <summary>
    /// IndexOf does not check for a match, so the entity must be in the list; otherwise a neighbour
    /// would be removed or RemoveAt would throw.
    /// </summary>
    private static void RemoveFrom(List<Entity> list, Entity entity) => list.RemoveAt(IndexOf(list, entity.ID));

    // The first place at or after the identifier.
    private static int IndexOf(List<Entity> list, long id)
    {
        var from = 0;
        var to = list.Count;
        // Searching 3, 5, 9 for 6: the middle 5 is lower, so from becomes 2; then 9 is not, so to
        // becomes 2, and 2 is the place for 6.
        while (from < to)
        {
            var middle = (from + to) / 2;
            if (list[middle].ID < id)
                from = middle + 1;
            else
                to = middle;
        }
        return from;
    }
}
