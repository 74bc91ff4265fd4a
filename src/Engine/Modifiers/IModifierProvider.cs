namespace Lumo.Engine.Modifiers;

/// <summary>Offers modifiers to the properties of an object.</summary>
public interface IModifierProvider
{
    /// <summary>The properties that have modifiers here, as they are now.</summary>
    IPropertyKey[] GetModifiedProperties();

    /// <summary>Appends the modifiers of a property to the caller's list.</summary>
    void GetModifiersForProperty(IPropertyKey name, List<ModifierSourceItem> results);

    /// <summary>Raised with a property whose modified value must be computed again.</summary>
    event Action<IPropertyKey>? OnModifiedPropertyNeedsUpdate;
}
