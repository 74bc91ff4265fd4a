namespace Lumo.Engine.Properties;

/// <summary>
/// Declares a property, in a static field of a class with a region or a definition attribute:
/// <c>public static readonly PropertyMeta&lt;float&gt; SPEED = new("speed", 1f);</c>. Start-up gives it its number.
/// </summary>
/// <remarks>
/// Whatever takes a property takes a <see cref="PropertyKey{T}"/>, or an <see cref="IPropertyKey"/> where the value is boxed. Both
/// accept a declaration as it stands, value type inferred: no overloads, no conversions, no boxing.
/// </remarks>
public class PropertyMeta<T>(string propertyName, T? defaultValue = default, params string[]? obsoleteNames)
    : PropertyKey<T>(0, 0, defaultValue), IPropertyMeta, IEquatable<PropertyMeta<T>>
{
    public string? NamespaceName { get; private set; }
    public string? RegionName { get; private set; }
    public string PropertyName { get; } = propertyName;
    public IReadOnlyList<string> ObsoleteNames { get; } = obsoleteNames ?? [];

    public void RegisterNames(string? namespaceName, string? regionName)
    {
        NamespaceName = namespaceName;
        RegionName = regionName;
    }

    public void SetRegisteredKey(IPropertyKey key)
    {
        if (key is PropertyKey<T> same)
            Key = same.Key;
    }

    public static bool operator ==(PropertyMeta<T>? a, PropertyMeta<T>? b) => a is null ? b is null : a.Equals(b);
    public static bool operator !=(PropertyMeta<T>? a, PropertyMeta<T>? b) => !(a == b);

    public bool Equals(PropertyMeta<T>? other) =>
        other is not null && NamespaceName == other.NamespaceName && RegionName == other.RegionName && PropertyName == other.PropertyName;

    public override bool Equals(object? obj) => obj switch
    {
        PropertyMeta<T> meta => Equals(meta),
        IPropertyKey key => Key == key.Key,
        _ => false,
    };

    // Declarations with equal names have one number, and a declaration equals the key with its number.
    public override int GetHashCode() => Key;
    public override string ToString() => PropertyKeyHelper.CombineFullName(NamespaceName, RegionName, PropertyName);
}
