namespace Lumo.Vanilla.Properties;

/// <summary>A property that the base content keeps on entities.</summary>
public class VanillaEntityPropertyMeta<T>(string propertyName, T? defaultValue = default, params string[] obsoleteNames)
    : PropertyMeta<T>(propertyName, defaultValue, obsoleteNames);
