namespace Lumo.Vanilla.Properties;

/// <summary>A property that the base content keeps on buffs.</summary>
public class VanillaBuffPropertyMeta<T>(string propertyName, T? defaultValue = default, params string[] obsoleteNames)
    : PropertyMeta<T>(propertyName, defaultValue, obsoleteNames);
