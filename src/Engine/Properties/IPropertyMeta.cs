namespace Lumo.Engine.Properties;

/// <summary>A property declaration of any value type, as start-up sees it.</summary>
public interface IPropertyMeta : IPropertyKey
{
    string? NamespaceName { get; }
    string? RegionName { get; }
    string PropertyName { get; }
    /// <summary>Former short names that saves and data may still use.</summary>
    IReadOnlyList<string> ObsoleteNames { get; }

    void RegisterNames(string? namespaceName, string? regionName);

    /// <summary>Takes the key's number; a key of another value type is ignored.</summary>
    void SetRegisteredKey(IPropertyKey key);
}
