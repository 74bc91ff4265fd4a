namespace Lumo.Engine.Properties;

/// <summary>Gives one declaration its region: the type's name, a slash and the region's.</summary>
[AttributeUsage(AttributeTargets.Field)]
public class PropertyRegistryAttribute(string regionName, string? typeName) : Attribute
{
    public string? TypeName { get; set; } = typeName;
    public string RegionName { get; set; } = regionName;
}
