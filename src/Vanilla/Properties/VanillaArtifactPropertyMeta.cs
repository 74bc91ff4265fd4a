namespace Lumo.Vanilla.Properties;

/// <summary>A property that the base content keeps on artifacts.</summary>
public class VanillaArtifactPropertyMeta<T>(string propertyName, T? defaultValue = default, params string[] obsoleteNames)
    : PropertyMeta<T>(propertyName, defaultValue, obsoleteNames);
