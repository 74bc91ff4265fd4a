namespace Lumo.Engine.Properties;

/// <summary>Saved properties of an object, written as one document of full property names.</summary>
public class SerializablePropertyBlock
{
    public SerializableModifiableProperties? modifiable;
}
