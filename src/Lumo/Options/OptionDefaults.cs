namespace Lumo.Options;

/// <summary>The defaults of one type, from the documents.</summary>
internal sealed class OptionDefaults<T>(IOptionContent content, T? fallback)
{
    private readonly Dictionary<NamespaceID, T?> known = [];

    public T? Get(NamespaceID id)
    {
        if (known.TryGetValue(id, out var value))
            return value;
        // Not kept: whoever asks before the documents are read gets the right answer the next time.
        if (content.GetOptionItemMeta(id) is not { } item)
            return fallback;
        return known[id] = item.DefaultValue is T defaultValue ? defaultValue : fallback;
    }
}
