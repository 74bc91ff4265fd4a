using System.Collections;

namespace Lumo.Engine.Definitions;

/// <summary>
/// The behaviours of one definition, in order. They are listed by identifier, and found once all contents are known. Asking for one
/// takes the same time however many there are, since that is done at every hit.
/// </summary>
public sealed class DefinitionBehaviours<TBehaviour> : IEnumerable<TBehaviour> where TBehaviour : Definition
{
    private readonly List<NamespaceID> ids = [];
    private readonly List<TBehaviour> behaviours = [];
    // The first behaviour of each identifier, class and interface.
    private readonly Dictionary<object, TBehaviour> firstOfKind = [];

    public int Count => behaviours.Count;
    public TBehaviour this[int index] => behaviours[index];

    public void AddID(NamespaceID id) => ids.Add(id);
    public bool RemoveID(NamespaceID id) => ids.Remove(id);
    public bool HasID(NamespaceID id) => ids.Contains(id);

    /// <summary>Looks the listed behaviours up and leaves out those that are missing.</summary>
    public void Cache(Func<NamespaceID, TBehaviour?> find, Action<NamespaceID>? missing = null)
    {
        Clear();
        foreach (var id in ids)
        {
            if (find(id) is { } behaviour)
                Add(behaviour);
            else
                missing?.Invoke(id);
        }
    }

    public void Clear()
    {
        behaviours.Clear();
        firstOfKind.Clear();
    }

    public bool Has(NamespaceID id) => firstOfKind.ContainsKey(id);
    public bool Has(TBehaviour behaviour) => firstOfKind.ContainsKey(behaviour);
    public bool Has<T>() => firstOfKind.ContainsKey(typeof(T));
    public T? Get<T>() => firstOfKind.TryGetValue(typeof(T), out var behaviour) ? (T)(object)behaviour : default;
    public T[] GetAll<T>() => [.. behaviours.OfType<T>()];

    public List<TBehaviour>.Enumerator GetEnumerator() => behaviours.GetEnumerator();
    IEnumerator<TBehaviour> IEnumerable<TBehaviour>.GetEnumerator() => GetEnumerator();
    IEnumerator IEnumerable.GetEnumerator() => GetEnumerator();

    private void Add(TBehaviour behaviour)
    {
        behaviours.Add(behaviour);
        firstOfKind.TryAdd(behaviour, behaviour);
        firstOfKind.TryAdd(behaviour.GetID(), behaviour);
        for (var type = behaviour.GetType(); type is not null; type = type.BaseType)
            firstOfKind.TryAdd(type, behaviour);
        foreach (var type in behaviour.GetType().GetInterfaces())
            firstOfKind.TryAdd(type, behaviour);
    }
}
