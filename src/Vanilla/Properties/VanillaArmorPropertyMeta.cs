namespace Lumo.Vanilla.Properties;

/// <summary>A property that the base content keeps on armor.</summary>
public class VanillaArmorPropertyMeta<T>(string propertyName, T? defaultValue = default, params string[] obsoleteNames)
    : PropertyMeta<T>(propertyName, defaultValue, obsoleteNames);
