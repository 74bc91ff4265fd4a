namespace Lumo.Engine.Properties;

/// <summary>
/// The properties of an object of the level. A property reads as the modifiers make it, else as the object holds it, else as its
/// definition says, else as the key's default.
/// </summary>
public readonly struct PropertyBlock
{
    private readonly ModifiableProperties modifiableProperties;

    public PropertyBlock(IModifiablePropertyTarget owner, params IModifierProvider[] providers) =>
        modifiableProperties = new ModifiableProperties(owner, providers);

    /// <summary>For something whose properties are its definition's alone.</summary>
    internal PropertyBlock(IModifiablePropertyTarget owner, Definition definition, params IModifierProvider[] providers) =>
        modifiableProperties = new ModifiableProperties(owner, providers, definition.Answers);

    public void SetProperty<T>(PropertyKey<T> name, T? value) => modifiableProperties.SetProperty(name, value);
    public void SetPropertyObject(IPropertyKey name, object? value) => modifiableProperties.SetPropertyObject(name, value);

    public T? GetProperty<T>(PropertyKey<T> name, bool ignoreBuffs = false) => modifiableProperties.GetProperty(name, ignoreBuffs);
    public object? GetPropertyObject(IPropertyKey name, bool ignoreBuffs = false) => modifiableProperties.GetPropertyObject(name, ignoreBuffs);
    public bool TryGetProperty<T>(PropertyKey<T> name, out T? value, bool ignoreBuffs = false) =>
        modifiableProperties.TryGetProperty(name, out value, ignoreBuffs);

    public bool RemoveProperty(IPropertyKey name) => modifiableProperties.RemoveProperty(name);
    public IPropertyKey[] GetPropertyNames() => modifiableProperties.GetPropertyNames();
    public void UpdateAllModifiedProperties(bool triggersEvaluation) => modifiableProperties.UpdateAllModifiedProperties(triggersEvaluation);
    public void ClearFallbackCaches() => modifiableProperties.ClearFallbackCaches();

    public SerializablePropertyBlock ToSerializable() => new() { modifiable = modifiableProperties.ToSerializable() };
    public void LoadFromSerializable(SerializablePropertyBlock? serializable) =>
        modifiableProperties.LoadFromSerializable(serializable?.modifiable);
}
