/*
 * Joins the entity to its property block, which stores and computes values, and to its modifier
 * library, which knows which modifiers apply. Reads and writes pass straight to the block. The
 * explicit interface members are the way back: one supplies values from the definition, the other
 * takes in a change, bringing health and cache up to date before listeners hear of it.
 */
namespace Lumo.Engine.Entities;

public partial class Entity
{
    /// <summary>Raised with the property and its values before and after, whenever it was set or computed again.</summary>
    public event Action<IPropertyKey, object?, object?>? PostPropertyChanged;
    public event Action<IPropertyKey>? OnModifiedPropertyNeedsUpdate
    {
        add => modifierLibrary.OnModifiedPropertyNeedsUpdate += value;
        remove => modifierLibrary.OnModifiedPropertyNeedsUpdate -= value;
    }

    public T? GetProperty<T>(PropertyKey<T> name, bool ignoreBuffs = false) => properties.GetProperty(name, ignoreBuffs);
    public void SetProperty<T>(PropertyKey<T> name, T? value) => properties.SetProperty(name, value);
    public void SetPropertyObject(IPropertyKey name, object? value) => properties.SetPropertyObject(name, value);
    public void UpdateAllModifiedProperties(bool triggersEvaluation) => properties.UpdateAllModifiedProperties(triggersEvaluation);

    /// <summary>Puts the modifiers of the definition in force.</summary>
    public void ReevaluateModifierCaches()
    {
        // Cleared first, so that a repeated call rebuilds the set instead of adding the
        // definition's modifiers a second time.
        modifierLibrary.ClearModifierCaches();
        modifierLibrary.AddModifierCaches(Definition.GetModifiers().Select(modifier => new ModifierSourceItem(this, modifier)));
    }

    public IPropertyKey[] GetModifiedProperties() => modifierLibrary.GetModifyPropertyKeys();
    public void GetModifiersForProperty(IPropertyKey name, List<ModifierSourceItem> results) =>
        modifierLibrary.GetModifierItemsForProperty(name, results);

    T? IModifierSource.GetProperty<T>(PropertyKey<T> name) where T : default => GetProperty(name);

    bool IModifiablePropertyTarget.GetFallbackProperty(IPropertyKey name, out object? value)
    {
        // The definition's own value wins over those of its behaviours, and among behaviours the
        // first in order that has the property wins. A value of null still ends the search,
        // because only the returned flag counts.
        if (Definition.TryGetPropertyObject(name, out value))
            return true;
        for (var i = 0; i < Definition.GetBehaviourCount(); i++)
        {
            if (Definition.GetBehaviourAt(i).TryGetPropertyObject(name, out value))
                return true;
        }
        return false;
    }

    void IModifiablePropertyTarget.OnPropertyChanged<T>(PropertyKey<T> name, T? beforeValue, T? afterValue, bool triggersEvaluation)
        where T : default
    {
        // At 50 of 100 health, a maximum raised to 200 gives 50 * (200 / 100) = 100. From a
        // maximum of 0 health is not scaled, only capped at the new maximum. Without
        // triggersEvaluation health stays untouched.
        if (triggersEvaluation && name.Key == EngineEntityProps.MAX_HEALTH.Key && beforeValue is float before && afterValue is float after)
            ScaleHealth(before, after);
        // The cache is refreshed before anybody is told, so that a listener reading Cache finds
        // the new value there.
        cache.UpdateProperty(this, name);
        PostPropertyChanged?.Invoke(name, beforeValue, afterValue);
        modifierLibrary.CallPropertyChanged(this, name);
    }

    // Health keeps its share of the maximum. There is no share of nothing, nor of infinity.
    private void ScaleHealth(float maxBefore, float maxAfter) =>
        Health = MathF.Min(maxAfter, maxBefore > 0 && float.IsFinite(maxBefore + maxAfter) ? Health * (maxAfter / maxBefore) : Health);

    private void LoadPropertiesFromSerializable(SerializableEntity seri) => properties.LoadFromSerializable(seri.properties);
}
