/*
 * Folds number and vector modifiers into a property's value. CalculateGeneric walks the priorities
 * upwards, and CalculateGroup collects the operands of one priority before it applies the formula.
 * Subclasses supply the arithmetic and the neutral factor.
 */
namespace Lumo.Engine.Modifiers;

/// <summary>
/// (base + additions) x (1 + sum of additive factors) x product of factors, priority by priority, each starting from the result of the
/// one below.
/// </summary>
public abstract class NumberModifierCalculator<T> : ModifierCalculator<T, NumberModifier<T>> where T : struct
{
    public override T CalculateGeneric(T value, IReadOnlyList<ModifierSourceItem> modifiers)
    {
        int? priority = null;
        while (PriorityGroups.Ascend(modifiers, ref priority))
            value = CalculateGroup(value, modifiers, priority.GetValueOrDefault());
        return value;
    }

    public abstract T GetDefaultMultiple();
    public abstract T AddValue(T value1, T value2);
    public abstract T MultiplyValue(T value1, T value2);

    private T CalculateGroup(T value, IReadOnlyList<ModifierSourceItem> modifiers, int priority)
    {
        // Sums start at zero and factors at the neutral one, so a priority without a fitting
        // modifier of this kind leaves the value as it was.
        T add = default;
        var addMultiple = GetDefaultMultiple();
        var multiply = GetDefaultMultiple();
        for (var i = 0; i < modifiers.Count; i++)
        {
            var item = modifiers[i];
            if (item.modifier is not NumberModifier<T> modifier || modifier.Priority != priority)
                continue;
            var operand = modifier.GetModifierValueGeneric(item.container);
            if (!modifier.FitsConditionGeneric(operand))
                continue;
            switch (modifier.Operator)
            {
                case NumberOperator.Set:
                    // Drops the result of lower priorities, but not the additions and factors of
                    // this one. Of several, the last in the list wins.
                    value = operand;
                    break;
                case NumberOperator.Add:
                    add = AddValue(add, operand);
                    break;
                case NumberOperator.AddMultiple:
                    addMultiple = AddValue(addMultiple, operand);
                    break;
                case NumberOperator.Multiply:
                    multiply = MultiplyValue(multiply, operand);
                    break;
            }
        }
        // Base 10 with add 5, additive factor 0.5 and factor 2 gives 15 x 1.5 x 2 = 45.
        return MultiplyValue(MultiplyValue(AddValue(value, add), addMultiple), multiply);
    }
}
