namespace Lumo.Engine.Properties;

/// <summary>Values by property, the store behind everything that has properties. Tells on each write whether anything changed.</summary>
public class PropertyDictionary
{
    // By number, so that a look-up compares integers; in the order of writing, so that every run walks it alike.
    private readonly OrderedDictionary<int, Entry> propertyDict = [];

    public int Count => propertyDict.Count;

    public bool SetPropertyObject(IPropertyKey key, object? value)
    {
        var found = propertyDict.TryGetValue(key.Key, out var entry);
        if (value is null ? entry.Value is null : value.Equals(ValueCell.Unwrap(entry.Value)))
            return false;
        Store(found ? entry.Key : key, value);
        return true;
    }

    public bool TryGetPropertyObject(IPropertyKey key, out object? value)
    {
        var found = TryGetStored(key, out var stored);
        value = ValueCell.Unwrap(stored);
        return found;
    }

    public object? GetPropertyObject(IPropertyKey key)
    {
        TryGetPropertyObject(key, out var value);
        return value;
    }

    public bool RemovePropertyObject(IPropertyKey key) => propertyDict.Remove(key.Key);
    public void Clear() => propertyDict.Clear();

    public IPropertyKey[] GetPropertyNames() => [.. propertyDict.Values.Select(entry => entry.Key)];

    /// <summary>False, and the key's default, for a property that was never set or holds a value of another kind.</summary>
    public bool TryGetProperty<T>(PropertyKey<T> key, out T? value)
    {
        if (TryGetStored(key, out var stored) && ValueCell.TryRead(stored, out value))
            return true;
        value = key.DefaultValue;
        return false;
    }

    public T? GetProperty<T>(PropertyKey<T> key)
    {
        TryGetProperty(key, out var value);
        return value;
    }

    public bool SetProperty<T>(PropertyKey<T> key, T? value)
    {
        if (!typeof(T).IsValueType || !ValueCell<T>.Fits)
            return SetPropertyObject(key, value);
        var found = propertyDict.TryGetValue(key.Key, out var entry);
        if (entry.Value is ValueCell<T> cell)
        {
            if (EqualityComparer<T>.Default.Equals(cell.Value, value))
                return false;
            cell.Value = value!;
            return true;
        }
        if (value!.Equals(ValueCell.Unwrap(entry.Value)))
            return false;
        Store(found ? entry.Key : key, new ValueCell<T>(value));
        return true;
    }

    public bool RemoveProperty<T>(PropertyKey<T> key) => RemovePropertyObject(key);

    /// <summary>With copies of timers and the like, which go on running here.</summary>
    public SerializablePropertyDictionary ToSerializable()
    {
        var properties = new Dictionary<string, object?>(Count);
        for (var i = 0; i < propertyDict.Count; i++)
        {
            var entry = propertyDict.GetAt(i).Value;
            if (PropertyMapper.ConvertToFullName(entry.Key) is { } name)
                properties.Add(name, entry.Value is ICloneable running ? running.Clone() : ValueCell.Unwrap(entry.Value));
            else
                Log.LogWarning($"Trying to serialize a property with key {entry.Key}, which is not registered.");
        }
        return new SerializablePropertyDictionary(properties);
    }

    public void LoadFromSerializable(SerializablePropertyDictionary? serializable)
    {
        Clear();
        if (serializable?.properties is not { } properties)
            return;
        foreach (var (name, value) in properties)
        {
            var key = PropertyMapper.ConvertFromName(name);
            propertyDict[key.Key] = new Entry(key, value);
        }
    }

    /// <summary>Gives the value as it lies here, to be read by <see cref="ValueCell"/>.</summary>
    internal bool TryGetStored(IPropertyKey key, out object? stored)
    {
        var found = propertyDict.TryGetValue(key.Key, out var entry);
        stored = entry.Value;
        return found;
    }

    private void Store(IPropertyKey key, object? value)
    {
        if (key.Key == 0)
            Log.LogWarning("Trying to set a property with an invalid key!");
        propertyDict[key.Key] = new Entry(key, value);
    }

    private readonly record struct Entry(IPropertyKey Key, object? Value);
}
