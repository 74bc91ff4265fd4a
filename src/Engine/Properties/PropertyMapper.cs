using System.Reflection;

namespace Lumo.Engine.Properties;

/// <summary>
/// Numbers the declared properties at start-up, and turns keys into full names and back. Numbers last as long as the process:
/// whatever is saved or written in a file holds full names.
/// </summary>
public static partial class PropertyMapper
{
    private static readonly Registries registries = new();
    private static readonly List<string> unregistered = [];

    /// <summary>
    /// The declarations met so far that no attribute gives a region, each as "Class.FIELD". They have no number, so nothing can be
    /// stored under them: whoever registers classes should refuse to go on while there are any.
    /// </summary>
    public static IReadOnlyList<string> DeclarationsWithoutRegion => unregistered;

    public static void InitPropertyMaps(string? namespaceName, IEnumerable<Type> types)
    {
        foreach (var type in types)
            InitTypePropertyMaps(namespaceName, type);
    }

    public static IPropertyKey ConvertFromName(string propertyName)
    {
        if (registries.TryGetKeyOfFullName(propertyName, out var key))
            return key;
        if (registries.TryGetFullNameOfObsoleteName(propertyName, out var current))
        {
            Log.LogWarning($"Property name \"{propertyName}\" has been obsoleted, please change it to \"{current}\".");
            if (registries.TryGetKeyOfFullName(current, out key))
                return key;
        }
        Log.LogWarning($"Property with name {propertyName} is not registered.");
        return PropertyKeyHelper.Invalid;
    }

    public static IPropertyKey ConvertFromName(string propertyName, string? regionName, string? defaultNsp)
    {
        var id = NamespaceID.Parse(propertyName, defaultNsp);
        return ConvertFromName(PropertyKeyHelper.CombineFullName(id.SpaceName, regionName, id.Path));
    }

    public static string? ConvertToFullName(IPropertyKey key)
    {
        if (registries.TryGetFullNameOfKey(key, out var name))
            return name;
        Log.LogWarning($"Cannot find property name of key {key}.");
        return null;
    }

    public static string? GetPropertyRegionName(
        PropertyRegistryAttribute? fieldAttribute, PropertyRegistryRegionAttribute? regionAttribute, DefinitionAttribute? definitionAttribute)
    {
        if (fieldAttribute is not null)
            return PropertyKeyHelper.CombineRegionName(fieldAttribute.TypeName, fieldAttribute.RegionName);
        if (regionAttribute is not null)
            return regionAttribute.RegionName;
        return definitionAttribute is null ? null : PropertyKeyHelper.CombineRegionName(definitionAttribute.Type, definitionAttribute.Name);
    }

    private static void InitTypePropertyMaps(string? namespaceName, Type type)
    {
        // Reflection promises no order of fields; their tokens are in the order of the source.
        const BindingFlags OWN = BindingFlags.Static | BindingFlags.Public | BindingFlags.NonPublic | BindingFlags.DeclaredOnly;
        var fields = type.GetFields(OWN).Where(field => typeof(IPropertyKey).IsAssignableFrom(field.FieldType)).ToArray();
        if (fields.Length == 0)
            return;
        var region = type.GetCustomAttribute<PropertyRegistryRegionAttribute>();
        var definition = type.GetCustomAttributes<DefinitionAttribute>().FirstOrDefault();
        foreach (var field in fields.OrderBy(field => field.MetadataToken))
        {
            var regionName = GetPropertyRegionName(field.GetCustomAttribute<PropertyRegistryAttribute>(), region, definition);
            // A generic class has a set of fields for each argument, so its declarations have no one place either.
            if (string.IsNullOrEmpty(regionName) || type.ContainsGenericParameters)
            {
                if (typeof(IPropertyMeta).IsAssignableFrom(field.FieldType))
                    unregistered.Add($"{type.Name}.{field.Name}");
            }
            else if (field.GetValue(null) is IPropertyMeta meta)
            {
                Register(namespaceName, regionName, meta);
            }
        }
    }

    private static void Register(string? namespaceName, string regionName, IPropertyMeta meta)
    {
        meta.RegisterNames(namespaceName, regionName);
        var fullName = PropertyKeyHelper.CombineFullName(namespaceName, regionName, meta.PropertyName);
        if (registries.TryGetKeyOfFullName(fullName, out var key))
        {
            Log.LogWarning($"Duplicate property meta {meta}");
        }
        else
        {
            var name = PropertyKeyHelper.CombineRegionName(regionName, meta.PropertyName);
            registries.GetOrRegisterPropertyKey(namespaceName, name, out var namespaceKey, out var propertyKey);
            key = PropertyKeyHelper.FromType(namespaceKey, propertyKey, meta.Type, meta.DefaultValue);
            registries.RegisterFullName(fullName, key);
            SavedTypes.Register(meta.Type);
            foreach (var obsolete in meta.ObsoleteNames)
                RegisterObsoleteName(PropertyKeyHelper.CombineFullName(namespaceName, regionName, obsolete), fullName);
        }
        meta.SetRegisteredKey(key);
    }

    private static void RegisterObsoleteName(string obsoleteName, string fullName)
    {
        var which = $"An obsolete name \"{obsoleteName}\" of property \"{fullName}\"";
        if (registries.TryGetKeyOfFullName(obsoleteName, out _))
            Log.LogWarning($"{which} conflicts with another property.");
        else if (registries.TryGetFullNameOfObsoleteName(obsoleteName, out var first))
            Log.LogWarning($"{which} has already been registed to map \"{first}\".");
        else
            registries.RegisterObsoleteName(obsoleteName, fullName);
    }
}
