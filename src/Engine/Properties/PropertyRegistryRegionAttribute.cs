namespace Lumo.Engine.Properties;

/// <summary>Gives all declarations of a class their region.</summary>
[AttributeUsage(AttributeTargets.Class)]
public class PropertyRegistryRegionAttribute(string regionName) : Attribute
{
    public string RegionName { get; set; } = regionName;
}
