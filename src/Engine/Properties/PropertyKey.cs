namespace Lumo.Engine.Properties;

/// <summary>
/// A typed property key: everything that reads or writes a property takes one. Declarations (<see cref="PropertyMeta{T}"/>) are
/// keys themselves, so <c>entity.GetProperty(SPEED)</c> infers its type.
/// </summary>
/// <remarks>A class, so that a key handed on as <see cref="IPropertyKey"/> is never boxed. Maps are keyed by <see cref="Key"/>.</remarks>
public class PropertyKey<T> : IPropertyKey, IEquatable<PropertyKey<T>>
{
    public const int PROPERTY_BITS = 20;
    public const int NAMESPACE_BITS = 12;
    public const int PROPERTY_KEY_SHIFT = 0;
    public const int PROPERTY_KEY_MASK = (1 << PROPERTY_BITS) - 1;
    public const int NAMESPACE_KEY_SHIFT = PROPERTY_BITS;
    public const int NAMESPACE_KEY_MASK = ~PROPERTY_KEY_MASK;

    /// <summary>The key of no property.</summary>
    public static readonly PropertyKey<T> None = new(0, 0, default);

    private readonly object? boxedDefault;

    public PropertyKey(int namespaceKey, int propertyKey, T? defaultValue)
    {
        Key = (namespaceKey << NAMESPACE_KEY_SHIFT) | (propertyKey & PROPERTY_KEY_MASK);
        DefaultValue = defaultValue;
        boxedDefault = defaultValue;
    }

    public int Key { get; private protected set; }
    public T? DefaultValue { get; }

    Type IPropertyKey.Type => typeof(T);
    object? IPropertyKey.DefaultValue => boxedDefault;

    void IPropertyKey.Recompute(ModifiableProperties properties, bool triggersEvaluation) =>
        properties.UpdateModifiedProperty(this, properties.GetProperty(this), triggersEvaluation);

    void IPropertyKey.Recompute(ModifiableProperties properties, object? beforeValue, bool triggersEvaluation) =>
        properties.UpdateModifiedProperty(this, GenericHelper.ToGeneric<T>(beforeValue), triggersEvaluation);

    public static bool operator ==(PropertyKey<T>? a, PropertyKey<T>? b) => a?.Key == b?.Key;
    public static bool operator !=(PropertyKey<T>? a, PropertyKey<T>? b) => a?.Key != b?.Key;
    public static bool operator ==(PropertyKey<T>? a, IPropertyKey? b) => a?.Key == b?.Key;
    public static bool operator !=(PropertyKey<T>? a, IPropertyKey? b) => a?.Key != b?.Key;
    public static bool operator ==(IPropertyKey? a, PropertyKey<T>? b) => a?.Key == b?.Key;
    public static bool operator !=(IPropertyKey? a, PropertyKey<T>? b) => a?.Key != b?.Key;

    public bool Equals(PropertyKey<T>? other) => other is not null && Key == other.Key;
    public bool Equals(IPropertyKey? other) => other is not null && Key == other.Key;

    /// <summary>Unlike the other comparisons, true only for a key of the same value type.</summary>
    public override bool Equals(object? obj) => obj is PropertyKey<T> other && Key == other.Key;
    public override int GetHashCode() => Key;
    public override string ToString() => Key.ToString();
}
