namespace Lumo.Engine.Properties;

/// <summary>A property's number with its type and default. Two keys are the same property when their numbers are equal.</summary>
public interface IPropertyKey
{
    /// <summary>The namespace's number in the upper 12 bits, the property's in the lower 20; 0 is no property.</summary>
    int Key { get; }
    Type Type { get; }
    object? DefaultValue { get; }

    /// <summary>Has the property computed again as the type it is, so that its values are not boxed.</summary>
    internal void Recompute(ModifiableProperties properties, bool triggersEvaluation);

    /// <summary>The same after a change from a value that is known already.</summary>
    internal void Recompute(ModifiableProperties properties, object? beforeValue, bool triggersEvaluation);
}
