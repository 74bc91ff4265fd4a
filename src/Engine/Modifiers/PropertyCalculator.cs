/*
 * Finds the calculator that the modifiers of a property share and lets it fold them into the
 * value. The untyped overload takes any calculator, while the typed one looks for calculators of T
 * and so avoids boxing.
 */
namespace Lumo.Engine.Modifiers;

/// <summary>Computes a modified value with the one calculator that all modifiers of the property name.</summary>
public static class PropertyCalculator
{
    public static object? CalculateProperty(IReadOnlyList<ModifierSourceItem>? modifiers, object? value)
    {
        // Without modifiers there is no calculator to find, and the search below would throw.
        if (modifiers is null || modifiers.Count == 0)
            return value;
        return FindCalculator<ModifierCalculator>(modifiers).Calculate(value, modifiers);
    }

    public static T? CalculateProperty<T>(IReadOnlyList<ModifierSourceItem>? modifiers, T? value)
    {
        if (modifiers is null || modifiers.Count == 0)
            return value;
        return FindCalculator<ModifierCalculator<T>>(modifiers).CalculateGeneric(value, modifiers);
    }

    private static TCalculator FindCalculator<TCalculator>(IReadOnlyList<ModifierSourceItem> modifiers) where TCalculator : ModifierCalculator
    {
        TCalculator? chosen = null;
        for (var i = 0; i < modifiers.Count; i++)
        {
            // The pattern also skips missing modifiers, missing calculators and those of another
            // type. Calculators are compared by reference, so two instances of one class count as
            // a disagreement.
            if (modifiers[i].modifier?.GetCalculator() is not TCalculator calculator || calculator == chosen)
                continue;
            if (chosen is not null)
                throw Disagreement(modifiers);
            chosen = calculator;
        }
        // Reached with null when the list has items but none names a calculator of the wanted
        // type.
        return chosen ?? throw new NullReferenceException("Calculator for property does not exists.");
    }

    private static MultipleValueModifierException Disagreement(IReadOnlyList<ModifierSourceItem> modifiers)
    {
        var calculators = modifiers.Select(item => item.modifier?.GetCalculator()).OfType<ModifierCalculator>().Distinct();
        return new("Modifiers of property has multiple different calculators: " + string.Join(",", calculators));
    }
}
