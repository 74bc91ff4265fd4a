/*
 * Searches from the highest priority down and returns the first operand that qualifies, so later
 * modifiers are not even read.
 */
namespace Lumo.Engine.Modifiers;

/// <summary>Lets the modifier of the highest priority replace the value; of equal ones, the earlier.</summary>
public class SetModifierCalculator<T> : ModifierCalculator<T, SetModifier<T>> where T : class
{
    public override T? CalculateGeneric(T? value, IReadOnlyList<ModifierSourceItem> modifiers)
    {
        int? priority = null;
        while (PriorityGroups.Descend(modifiers, ref priority))
        {
            for (var i = 0; i < modifiers.Count; i++)
            {
                var item = modifiers[i];
                if (item.modifier is not SetModifier<T> modifier || modifier.Priority != priority)
                    continue;
                var operand = modifier.GetModifierValueGeneric(item.container);
                // A null operand wins under Set. Under SetIfNotNull the search goes on, first in
                // this priority, then in lower ones.
                if (modifier.FitsConditionGeneric(operand) && (operand is not null || modifier.Operator != SetOperator.SetIfNotNull))
                    return operand;
            }
        }
        // No modifier qualified, so the value stays.
        return value;
    }
}
