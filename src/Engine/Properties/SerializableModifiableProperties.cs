namespace Lumo.Engine.Properties;

/// <summary>The values that an object holds itself, without modifiers.</summary>
public class SerializableModifiableProperties
{
    public SerializablePropertyDictionary? properties;
}
