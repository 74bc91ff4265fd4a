/*
 * Collects the type, priority and properties of an item about to be held, and lists the properties
 * by key so that HeldItemData.Build can copy them without knowing their value types.
 */
namespace Lumo.Logic.HeldItems;

public class HeldItemBuilder(NamespaceID type, int priority) : IHeldItemBuilder
{
    private readonly PropertyDictionary properties = new();

    public NamespaceID Type { get; } = type;
    public int Priority { get; } = priority;

    public IPropertyKey[] GetPropertyKeys() => properties.GetPropertyNames();
    public object? GetPropertyObject(IPropertyKey key) => properties.GetPropertyObject(key);
    public T? GetProperty<T>(PropertyKey<T> key) => properties.GetProperty(key);
    public void SetProperty<T>(PropertyKey<T> key, T? value) => properties.SetProperty(key, value);
}
