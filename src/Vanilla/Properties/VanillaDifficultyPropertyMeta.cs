namespace Lumo.Vanilla.Properties;

/// <summary>A property of levels that the difficulty changes.</summary>
public class VanillaDifficultyPropertyMeta<T>(string propertyName, T? defaultValue = default, params string[] obsoleteNames)
    : PropertyMeta<T>(propertyName, defaultValue, obsoleteNames);
