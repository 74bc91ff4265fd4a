namespace Lumo.Engine.Modifiers;

/// <summary>Folds modifiers into a value of one type.</summary>
public abstract class ModifierCalculator<TValue> : ModifierCalculator
{
    public override object? Calculate(object? value, IReadOnlyList<ModifierSourceItem> modifiers) =>
        GenericHelper.TryToGeneric<TValue>(value, out var typed) ? CalculateGeneric(typed, modifiers) : value;

    /// <summary>Gives the value itself when there is nothing to fold.</summary>
    public abstract TValue? CalculateGeneric(TValue? value, IReadOnlyList<ModifierSourceItem> modifiers);
}

/// <summary>Names the class of modifiers that a calculator folds; it passes over all others.</summary>
public abstract class ModifierCalculator<TValue, TModifier> : ModifierCalculator<TValue> where TModifier : PropertyModifier<TValue>;
