namespace Lumo.Engine.Properties;

/// <summary>Puts one declaration in the region "entity/...".</summary>
[AttributeUsage(AttributeTargets.Field)]
public class EntityPropertyRegistryAttribute(string regionName) : PropertyRegistryAttribute(regionName, "entity");
