/*
 * Wraps a string as a property name; the implicit conversions both ways let callers pass plain
 * strings and let PropertyDictionaryString use the wrapper directly as its key.
 */
namespace Lumo.Engine.Properties;

/// <summary>A free-form property, named by a plain string.</summary>
public readonly record struct PropertyKeyString(string propertyKey)
{
    public static bool IsValid(PropertyKeyString key) => !string.IsNullOrEmpty(key.propertyKey);

    public static implicit operator PropertyKeyString(string name) => new(name);
    public static implicit operator string(PropertyKeyString key) => key.propertyKey;

    public override string ToString() => propertyKey;
}
