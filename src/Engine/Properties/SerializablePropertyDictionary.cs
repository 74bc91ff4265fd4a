/*
 * Holds the given dictionary itself, not a copy, so later changes to it show here too.
 */
namespace Lumo.Engine.Properties;

/// <summary>Saved properties, by full name.</summary>
public class SerializablePropertyDictionary
{
    public Dictionary<string, object?>? properties;

    public SerializablePropertyDictionary() { }
    public SerializablePropertyDictionary(Dictionary<string, object?>? properties) => this.properties = properties;
}
