namespace Lumo.Engine.Properties;

/// <summary>A property's number with its type and default. Two keys are the same property when their numbers are equal.</summary>
public interface IPropertyKey
{
    /// <summary>The namespace's number in the upper 12 bits, the property's in the lower 20; 0 is no property.</summary>
    int Key { get; }
    Type Type { get; }
    object? DefaultValue { get; }
}
