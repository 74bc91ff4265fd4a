namespace Lumo.Engine.Properties;

/// <summary>Builds and splits full property names: "lumo:entity/speed" is the namespace, the region and the short name.</summary>
public static class PropertyKeyHelper
{
    public static readonly IPropertyKey Invalid = new InvalidPropertyKey();

    public static bool IsValid(IPropertyKey key) => key.Key > 0;

    /// <summary>Joins the names that are there with "/".</summary>
    public static string CombineRegionName(params ReadOnlySpan<string?> names)
    {
        var result = string.Empty;
        var first = true;
        foreach (var name in names)
        {
            if (name is null)
                continue;
            result = first ? name : $"{result}/{name}";
            first = false;
        }
        return result;
    }

    public static string CombineFullName(string? namespaceName, params ReadOnlySpan<string?> names)
    {
        var path = CombineRegionName(names);
        return string.IsNullOrEmpty(namespaceName) ? path : $"{namespaceName}:{path}";
    }

    /// <summary>The full name of a property that a data file names "speed" or "lumo:speed".</summary>
    public static string ParsePropertyFullName(string? propertyName, string? defaultNsp, string? regionName)
    {
        var id = NamespaceID.Parse(propertyName, defaultNsp);
        return CombineFullName(id.SpaceName, string.IsNullOrEmpty(regionName) ? null : regionName, id.Path);
    }

    public static void ParsePropertyName(string text, out string? nsp, out string? region, out string property)
    {
        var colon = text.IndexOf(':');
        var slash = text.LastIndexOf('/');
        nsp = colon < 0 ? null : text[..colon];
        region = slash <= colon ? null : text[(colon + 1)..slash];
        property = text[(Math.Max(colon, slash) + 1)..];
    }

    /// <summary>Builds the typed key for a value type known at run time only.</summary>
    public static IPropertyKey FromType(int namespaceKey, int propertyKey, Type propertyType, object? defaultValue) =>
        (IPropertyKey)Activator.CreateInstance(typeof(PropertyKey<>).MakeGenericType(propertyType), namespaceKey, propertyKey, defaultValue)!;
}
