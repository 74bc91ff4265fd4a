namespace Lumo.Engine.Properties;

/// <summary>Owns properties that modifiers can change.</summary>
public interface IModifiablePropertyTarget
{
    /// <summary>What the owner's definition says about a property that the owner does not hold itself.</summary>
    bool GetFallbackProperty(IPropertyKey name, out object? value);

    /// <summary>Called whenever a property was set or computed again, even if it came out as before.</summary>
    /// <param name="triggersEvaluation">False while loading: what follows from the property is in the save as well.</param>
    void OnPropertyChanged<T>(PropertyKey<T> name, T? beforeValue, T? afterValue, bool triggersEvaluation);
}
