/*
 * Keeps values under plain strings in a dictionary that remembers insertion order, with none of
 * the registration or numbering that PropertyDictionary relies on. A PropertyKeyString turns into
 * its string at each look-up, and typed reads convert the stored object through GenericHelper.
 * Saving copies the values; loading builds a new store around the saved ones.
 */
namespace Lumo.Engine.Properties;

/// <summary>Boxed values by free-form name, such as the properties of a model.</summary>
public class PropertyDictionaryString
{
    private readonly OrderedDictionary<string, object?> propertyDict = [];

    public int Count => propertyDict.Count;

    /// <summary>True when the store changed.</summary>
    public bool SetProperty(PropertyKeyString name, object? value)
    {
        propertyDict.TryGetValue(name, out var stored);
        // An absent name reads as null here, so setting null on it adds no entry, while null over
        // a value keeps the name. Equals also compares the type: a long 1 replaces an int 1 and
        // counts as a change.
        if (value is null ? stored is null : value.Equals(stored))
            return false;
        propertyDict[name] = value;
        return true;
    }

    public bool TryGetProperty(PropertyKeyString name, out object? value) => propertyDict.TryGetValue(name, out value);
    public object? GetProperty(PropertyKeyString name) => propertyDict.GetValueOrDefault(name);
    public bool RemoveProperty(PropertyKeyString name) => propertyDict.Remove(name);
    public PropertyKeyString[] GetPropertyNames() => [.. propertyDict.Keys.Select(name => new PropertyKeyString(name))];

    public bool TryGetProperty<T>(PropertyKeyString name, out T? value)
    {
        if (propertyDict.TryGetValue(name, out var stored))
            return GenericHelper.TryToGeneric(stored, out value);
        value = default;
        return false;
    }

    public T? GetProperty<T>(PropertyKeyString name)
    {
        TryGetProperty<T>(name, out var value);
        return value;
    }

    /// <inheritdoc cref="PropertyDictionary.ToSerializable"/>
    public SerializablePropertyDictionaryString ToSerializable() =>
        new() { properties = propertyDict.ToDictionary(static entry => entry.Key, static entry => PropertyDictionary.Copy(entry.Value)) };

    public static PropertyDictionaryString FromSerializable(SerializablePropertyDictionaryString serializable)
    {
        var result = new PropertyDictionaryString();
        // No saved map gives an empty store. The values go in uncopied, so a list is then shared
        // with the serializable object.
        foreach (var (name, value) in serializable.properties ?? [])
            result.propertyDict.Add(name, value);
        return result;
    }
}
