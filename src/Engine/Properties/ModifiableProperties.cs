namespace Lumo.Engine.Properties;

/// <summary>
/// The properties of an object of the level, with the modifiers in force on them. Modified values are computed when something they
/// depend on changes, never when they are read.
/// </summary>
public class ModifiableProperties
{
    [ThreadStatic] private static Action<ModifiableProperties, IPropertyKey>? missing;

    // One bit for every 64th number: whether any of these properties was ever set or modified here. Most never are.
    private ulong touched;
    // What those read as that were. No object of its own, which would be one more step to every answer.
    private PropertyReadings readings = new();
    // Answers of the definition, or defaults.
    private PropertyAnswers fallbackCaches;
    private readonly List<ModifierSourceItem> modifierContainerBuffer = [];
    private readonly PropertyDictionary properties = new();
    private readonly PropertyDictionary modifiedProperties = new();

    public ModifiableProperties(IModifiablePropertyTarget target, IModifierProvider[] providers) : this(target, providers, new()) { }

    /// <summary>With what the definition has answered to others of its kind.</summary>
    internal ModifiableProperties(IModifiablePropertyTarget target, IModifierProvider[] providers, PropertyAnswers answers)
    {
        Target = target;
        Providers = providers;
        // Whoever listens wants to hear of each.
        fallbackCaches = missing is null ? answers : new();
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

    /// <summary>
    /// The key's default when neither the object nor its definition has the property. That default is remembered like an answer: false is only
    /// told when the definition was asked just now, so nobody should build on it.
    /// </summary>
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
        Touch(name);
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
            foreach (var name in provider.GetModifiedProperties())
                name.Recompute(this, triggersEvaluation);
        }
    }

    /// <summary>Needed when the owner's definition changes.</summary>
    public void ClearFallbackCaches()
    {
        fallbackCaches = new();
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
        foreach (var name in properties.GetPropertyNames())
            Touch(name);
    }

    private void UpdateModifiedProperty(IPropertyKey name) => name.Recompute(this, true);

    private void Touch(IPropertyKey name) => touched |= 1UL << name.Key;

    private bool TryGetStored(IPropertyKey name, out object? stored, bool ignoreBuffs)
    {
        if (ignoreBuffs)
            return properties.TryGetStored(name, out stored) || TryGetFallback(name, out stored);
        if ((touched >> name.Key & 1) == 0)
            return TryGetFallback(name, out stored);
        if (readings.TryGetValue(name.Key, out stored))
            return true;
        var found = modifiedProperties.TryGetStored(name, out stored) || properties.TryGetStored(name, out stored) || TryGetFallback(name, out stored);
        readings.Set(name.Key, stored);
        return found;
    }

    private bool TryGetFallback(IPropertyKey name, out object? stored) =>
        fallbackCaches.TryGetValue(name.Key, out stored) || AskDefinition(name, out stored);

    // False, and the key's default, when the definition has nothing to say.
    private bool AskDefinition(IPropertyKey name, out object? stored)
    {
        var found = Target.GetFallbackProperty(name, out stored);
        if (!found)
        {
            stored = name.DefaultValue;
            missing?.Invoke(this, name);
        }
        fallbackCaches.Add(name.Key, stored);
        return found;
    }
}
