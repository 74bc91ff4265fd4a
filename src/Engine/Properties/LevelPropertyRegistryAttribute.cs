namespace Lumo.Engine.Properties;

/// <summary>Puts one declaration in the region "level/...".</summary>
[AttributeUsage(AttributeTargets.Field)]
public class LevelPropertyRegistryAttribute(string regionName) : PropertyRegistryAttribute(regionName, "level");
