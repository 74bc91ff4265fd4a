namespace Lumo.Vanilla.Properties;

/// <summary>A property that the base content keeps on levels.</summary>
public class VanillaLevelPropertyMeta<T>(string propertyName, T? defaultValue = default, params string[] obsoleteNames)
    : PropertyMeta<T>(propertyName, defaultValue, obsoleteNames);
