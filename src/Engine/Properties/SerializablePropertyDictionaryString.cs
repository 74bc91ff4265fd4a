namespace Lumo.Engine.Properties;

/// <summary>Saved free-form properties, by name.</summary>
public class SerializablePropertyDictionaryString
{
    public Dictionary<string, object?>? properties;
}
