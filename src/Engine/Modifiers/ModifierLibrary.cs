namespace Lumo.Engine.Modifiers;

/// <summary>
/// The modifiers that one provider has in force: by the property they change, and by the container's property they read. It tells its
/// owner which properties must be computed again.
/// </summary>
/// <remarks>A handler may read the library, but must not add to it or take from it while it is being cleared or told of a change.</remarks>
public class ModifierLibrary
{
    // Scratch space of one gathering, which calls out to nothing. Battles may run side by side, a thread each.
    [ThreadStatic] private static HashSet<PropertyModifier>? noStackModifierBuffer;

    // What most things have in force.
    private static readonly Dictionary<int, Filed> none = [];

    // Only clearing removes keys, all at once, so both maps keep the order of adding.
    private Dictionary<int, Filed> modifierCachesForProperty = none;
    private Dictionary<int, Filed> modifierCachesUsingProperty = none;

    public event Action<IPropertyKey>? OnModifiedPropertyNeedsUpdate;

    /// <summary>A property stays among them when its last modifier goes, until the library is cleared.</summary>
    public IPropertyKey[] GetModifyPropertyKeys() =>
        modifierCachesForProperty.Count == 0 ? [] : [.. modifierCachesForProperty.Values.Select(static filed => filed.Name)];

    /// <summary>Appends the modifiers of a property to the caller's list.</summary>
    public void GetModifierItemsForProperty(IPropertyKey name, List<ModifierSourceItem> results)
    {
        if (!modifierCachesForProperty.TryGetValue(name.Key, out var filed))
            return;
        noStackModifierBuffer ??= [];
        noStackModifierBuffer.Clear();
        foreach (var item in filed.Items)
        {
            if (!item.modifier.NoStack || noStackModifierBuffer.Add(item.modifier))
                results.Add(item);
        }
    }

    /// <summary>Asks for the modified property after each one, so that those before it are in force already.</summary>
    public void AddModifierCaches(IEnumerable<ModifierSourceItem> items)
    {
        foreach (var item in items)
        {
            var name = item.modifier.PropertyName;
            File(ref modifierCachesForProperty, name, item);
            File(ref modifierCachesUsingProperty, item.modifier.UsingContainerPropertyName, item);
            CallModifiedPropertyChanged(name);
        }
    }

    public void RemoveModifierCaches(IEnumerable<ModifierSourceItem> items)
    {
        foreach (var item in items)
        {
            var name = item.modifier.PropertyName;
            if (modifierCachesForProperty.TryGetValue(name.Key, out var modifying))
                modifying.Items.Remove(item);
            if (modifierCachesUsingProperty.TryGetValue(item.modifier.UsingContainerPropertyName.Key, out var reading))
                reading.Items.Remove(item);
            CallModifiedPropertyChanged(name);
        }
    }

    public void ClearModifierCaches()
    {
        foreach (var filed in modifierCachesForProperty.Values)
        {
            filed.Items.Clear();
            CallModifiedPropertyChanged(filed.Name);
        }
        (modifierCachesUsingProperty, modifierCachesForProperty) = (none, none);
    }

    /// <summary>Tells that a container's property changed, so that what reads it is computed again.</summary>
    public void CallPropertyChanged(IModifierSource source, IPropertyKey name)
    {
        if (!modifierCachesUsingProperty.TryGetValue(name.Key, out var filed))
            return;
        foreach (var item in filed.Items)
        {
            if (ReferenceEquals(item.container, source) && item.modifier.UsingContainerPropertyName.Type == name.Type)
                CallModifiedPropertyChanged(item.modifier.PropertyName);
        }
    }

    public void CallModifiedPropertyChanged(IPropertyKey name) => OnModifiedPropertyNeedsUpdate?.Invoke(name);

    private static void File(ref Dictionary<int, Filed> caches, IPropertyKey name, ModifierSourceItem item)
    {
        if (caches == none)
            caches = [];
        if (!caches.TryGetValue(name.Key, out var filed))
            caches.Add(name.Key, filed = new Filed(name));
        filed.Items.Add(item);
    }

    private sealed class Filed(IPropertyKey name)
    {
        public readonly IPropertyKey Name = name;
        public readonly List<ModifierSourceItem> Items = [];
    }
}
