namespace Lumo.Engine.Modifiers;

/// <summary>Folds modifiers of one kind into a property's value. Calculators hold no state; each kind has one shared instance.</summary>
public abstract class ModifierCalculator
{
    public abstract object? Calculate(object? value, IReadOnlyList<ModifierSourceItem> modifiers);
}
