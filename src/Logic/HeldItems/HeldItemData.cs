/*
 * Describes the item in hand in one reusable object: Build overwrites type, priority and
 * properties from a builder, while SetProperty changes single values in between.
 */
namespace Lumo.Logic.HeldItems;

public class HeldItemData(NamespaceID type) : IHeldItemData
{
    private readonly PropertyDictionary properties = new();

    public NamespaceID Type { get; private set; } = type;
    public int Priority { get; private set; }

    /// <summary>Takes over the new item whole; nothing of the old one survives.</summary>
    public void Build(IHeldItemBuilder builder)
    {
        Type = builder.Type;
        Priority = builder.Priority;
        // Build only writes keys that the builder lists, so without this a key missing there would
        // keep its previous value.
        properties.Clear();
        foreach (var key in builder.GetPropertyKeys())
            properties.SetPropertyObject(key, builder.GetPropertyObject(key));
    }

    public T? GetProperty<T>(PropertyKey<T> key) => properties.GetProperty(key);
    public void SetProperty<T>(PropertyKey<T> key, T? value) => properties.SetProperty(key, value);
}
