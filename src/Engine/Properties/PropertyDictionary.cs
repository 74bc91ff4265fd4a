using System.Collections;
using System.Runtime.InteropServices;

namespace Lumo.Engine.Properties;

/// <summary>Values by property, the store behind everything that has properties. Tells on each write whether anything changed.</summary>
public class PropertyDictionary
{
    // In the order of writing, so that every run walks it alike. Most have a handful, which is found sooner by looking than by hashing.
    private readonly List<Entry> entries = [];

    public int Count => entries.Count;

    public bool SetPropertyObject(IPropertyKey key, object? value)
    {
        TryGetStored(key, out var stored);
        if (value is null ? stored is null : value.Equals(ValueCell.Unwrap(stored)))
            return false;
        Store(key, value);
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

    public bool RemovePropertyObject(IPropertyKey key)
    {
        var index = IndexOf(key.Key);
        if (index < 0)
            return false;
        entries.RemoveAt(index);
        return true;
    }

    public void Clear() => entries.Clear();

    public IPropertyKey[] GetPropertyNames() => [.. entries.Select(static entry => entry.Key)];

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
        TryGetStored(key, out var stored);
        if (stored is ValueCell<T> cell)
        {
            if (EqualityComparer<T>.Default.Equals(cell.Value, value))
                return false;
            cell.Value = value!;
            return true;
        }
        if (value!.Equals(ValueCell.Unwrap(stored)))
            return false;
        Store(key, new ValueCell<T>(value));
        return true;
    }

    public bool RemoveProperty<T>(PropertyKey<T> key) => RemovePropertyObject(key);

    /// <summary>With copies of timers, lists and the like, which go on changing here.</summary>
    public SerializablePropertyDictionary ToSerializable()
    {
        var properties = new Dictionary<string, object?>(Count);
        foreach (var entry in entries)
        {
            if (PropertyMapper.ConvertToFullName(entry.Key) is { } name)
                properties.Add(name, Copy(entry.Value));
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
            Put(PropertyMapper.ConvertFromName(name), value);
        }
    }

    /// <summary>Gives the value as it lies here, to be read by <see cref="ValueCell"/>.</summary>
    internal bool TryGetStored(IPropertyKey key, out object? stored)
    {
        var index = IndexOf(key.Key);
        stored = index < 0 ? null : entries[index].Value;
        return index >= 0;
    }

    /// <summary>Gives a value that stays as it is now.</summary>
    internal static object? Copy(object? stored)
    {
        var copy = stored switch
        {
            ICloneable changing => changing.Clone(),
            IList list => Activator.CreateInstance(list.GetType(), list),
            _ => ValueCell.Unwrap(stored),
        };
        if (copy is object?[] items)
        {
            for (var i = 0; i < items.Length; i++)
                items[i] = Copy(items[i]);
        }
        return copy;
    }

    private void Store(IPropertyKey key, object? value)
    {
        if (key.Key == 0)
            Log.LogWarning("Trying to set a property with an invalid key!");
        Put(key, value);
    }

    private void Put(IPropertyKey key, object? value)
    {
        var index = IndexOf(key.Key);
        if (index < 0)
            entries.Add(new Entry(key.Key, key, value));
        else
            entries[index] = entries[index] with { Value = value };
    }

    private int IndexOf(int number)
    {
        var all = CollectionsMarshal.AsSpan(entries);
        for (var i = 0; i < all.Length; i++)
        {
            if (all[i].Number == number)
                return i;
        }
        return -1;
    }

    private readonly record struct Entry(int Number, IPropertyKey Key, object? Value);
}
