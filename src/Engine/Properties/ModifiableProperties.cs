namespace Lumo.Engine.Properties;

/// <summary>
/// The properties of an object of the level, with the modifiers in force on them. Modified values are computed when something they
/// depend on changes, never when they are read.
/// </summary>
public class ModifiableProperties
{
    [ThreadStatic] private static Action<ModifiableProperties, IPropertyKey>? missing;

    // Wherever that comes from: a tick reads far more than it changes. No object of its own, which would be one more step to every answer.
    private PropertyReadings readings = new();
    // Answers of the definition, or defaults, that were wanted without the modifiers. Most never are.
    private readonly Dictionary<int, object?> fallbackCaches = [];
    private readonly List<ModifierSourceItem> modifierContainerBuffer = [];
    private readonly PropertyDictionary properties = new();
    private readonly PropertyDictionary modifiedProperties = new();

    public ModifiableProperties(IModifiablePropertyTarget target, IModifierProvider[] providers)
    {
        Target = target;
        Providers = providers;
        Action<IPropertyKey> update = UpdateModifiedProperty;
        foreach (var provider in providers)
            provider.OnModifiedPropertyNeedsUpdate += update;
    }

    /// <summary>
    /// Tells, on the thread that listens, of each property that is read and that neither the object nor its definition gives. The reader
    /// gets the key's default, mostly nothing, so whoever forgot a value would never know.
    /// </summary>
    public static event Action<ModifiableProperties, IPropertyKey> Missing { add => missing += value; remove => missing -= value; }

    public IModifiablePropertyTarget Target { get; }

    /// <summary>Where the modifiers come from, in this order.</summary>
    public IModifierProvider[] Providers { get; }

    public void SetProperty<T>(PropertyKey<T> name, T? value)
    {
        var before = GetProperty(name);
        if (properties.SetProperty(name, value))
            UpdateModifiedProperty(name, before);
    }

    public void SetPropertyObject(IPropertyKey name, object? value)
    {
        var before = GetPropertyObject(name);
        if (properties.SetPropertyObject(name, value))
            UpdateModifiedPropertyObject(name, before);
    }

    /// <summary>Back to what the definition says.</summary>
    public bool RemoveProperty(IPropertyKey name)
    {
        var before = GetPropertyObject(name);
        if (!properties.RemovePropertyObject(name))
            return false;
        UpdateModifiedPropertyObject(name, before);
        return true;
    }

    /// <summary>False, and the key's default, when neither the object nor its definition has the property.</summary>
    public bool TryGetPropertyObject(IPropertyKey name, out object? result, bool ignoreBuffs = false)
    {
        var found = TryGetStored(name, out var stored, ignoreBuffs);
        result = ValueCell.Unwrap(stored);
        return found;
    }

    public bool TryGetProperty<T>(PropertyKey<T> name, out T? result, bool ignoreBuffs = false)
    {
        if (TryGetStored(name, out var stored, ignoreBuffs) && ValueCell.TryRead(stored, out result))
            return true;
        result = name.DefaultValue;
        return false;
    }

    public object? GetPropertyObject(IPropertyKey name, bool ignoreBuffs = false)
    {
        TryGetPropertyObject(name, out var result, ignoreBuffs);
        return result;
    }

    public T? GetProperty<T>(PropertyKey<T> name, bool ignoreBuffs = false)
    {
        TryGetProperty(name, out var result, ignoreBuffs);
        return result;
    }

    /// <summary>Computes a property again and tells the owner, who may set further properties meanwhile.</summary>
    public void UpdateModifiedProperty<T>(PropertyKey<T> name, T? beforeValue, bool triggersEvaluation = true)
    {
        var value = GetProperty(name, true);
        modifierContainerBuffer.Clear();
        foreach (var provider in Providers)
            provider.GetModifiersForProperty(name, modifierContainerBuffer);
        if (modifierContainerBuffer.Count == 0)
        {
            modifiedProperties.RemovePropertyObject(name);
        }
        else
        {
            value = PropertyCalculator.CalculateProperty(modifierContainerBuffer, value);
            modifiedProperties.SetProperty(name, value);
        }
        fallbackCaches.Remove(name.Key);
        // Only now: modifiers may have read it on the way.
        readings.Remove(name.Key);
        Target.OnPropertyChanged(name, beforeValue, value, triggersEvaluation);
    }

    public void UpdateModifiedPropertyObject(IPropertyKey name, object? beforeValue, bool triggersEvaluation = true) =>
        name.Recompute(this, beforeValue, triggersEvaluation);

    public void UpdateAllModifiedProperties(bool triggersEvaluation)
    {
        foreach (var provider in Providers)
        {
            // A copy, since what the owner does about a change may bring new modifiers.
            foreach (var name in provider.GetModifiedProperties().ToArray())
                name.Recompute(this, triggersEvaluation);
        }
    }

    public void AddFallbackCache(IPropertyKey name, object? value)
    {
        fallbackCaches.Add(name.Key, value);
        readings.Remove(name.Key);
    }

    public bool RemoveFallbackCache(IPropertyKey name)
    {
        readings.Remove(name.Key);
        return fallbackCaches.Remove(name.Key);
    }

    /// <summary>Needed when the owner's definition changes.</summary>
    public void ClearFallbackCaches()
    {
        fallbackCaches.Clear();
        readings.Clear();
    }

    public IPropertyKey[] GetPropertyNames() => properties.GetPropertyNames();

    public SerializableModifiableProperties ToSerializable() => new() { properties = properties.ToSerializable() };

    /// <summary>Takes over the saved values only; the owner computes the modified ones when its modifiers are back.</summary>
    public void LoadFromSerializable(SerializableModifiableProperties? serializable)
    {
        if (serializable is null)
            return;
        properties.LoadFromSerializable(serializable.properties);
        readings.Clear();
    }

    private void UpdateModifiedProperty(IPropertyKey name) => name.Recompute(this, true);

    private bool TryGetStored(IPropertyKey name, out object? stored, bool ignoreBuffs)
    {
        if (ignoreBuffs)
            return TryGetOriginal(name, out stored);
        if (readings.TryGetValue(name.Key, out stored))
            return true;
        var found = modifiedProperties.TryGetStored(name, out stored) || properties.TryGetStored(name, out stored)
            || fallbackCaches.TryGetValue(name.Key, out stored) || AskDefinition(name, out stored);
        readings.Set(name.Key, stored);
        return found;
    }

    private bool TryGetOriginal(IPropertyKey name, out object? stored)
    {
        if (properties.TryGetStored(name, out stored) || fallbackCaches.TryGetValue(name.Key, out stored))
            return true;
        var found = AskDefinition(name, out stored);
        fallbackCaches[name.Key] = stored;
        return found;
    }

    // False, and the key's default, when the definition has nothing to say.
    private bool AskDefinition(IPropertyKey name, out object? stored)
    {
        if (Target.GetFallbackProperty(name, out stored))
            return true;
        stored = name.DefaultValue;
        missing?.Invoke(this, name);
        return false;
    }
}
