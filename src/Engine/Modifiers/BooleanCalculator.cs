/*
 * Works out a flag from its base value and the modifiers on it. CalculateGeneric walks through the
 * priorities, and the result of one group is the input of the next, so a Set in a later group
 * discards what came before.
 */
namespace Lumo.Engine.Modifiers;

/// <summary>Combines flags priority by priority, in the order set, or, xor, and, not.</summary>
public class BooleanCalculator : ModifierCalculator<bool, BooleanModifier>
{
    public override bool CalculateGeneric(bool value, IReadOnlyList<ModifierSourceItem> modifiers)
    {
        int? priority = null;
        while (PriorityGroups.Ascend(modifiers, ref priority))
            value = CalculateGroup(value, modifiers, priority.GetValueOrDefault());
        return value;
    }

    private static bool CalculateGroup(bool value, IReadOnlyList<ModifierSourceItem> modifiers, int priority)
    {
        // Each start value is neutral: a group without fitting modifiers returns its input
        // unchanged.
        bool or = false, xor = false, and = true, not = false;
        for (var i = 0; i < modifiers.Count; i++)
        {
            var item = modifiers[i];
            if (item.modifier is not BooleanModifier modifier || modifier.Priority != priority)
                continue;
            var operand = modifier.GetModifierValueGeneric(item.container);
            if (!modifier.FitsConditionGeneric(operand))
                continue;
            // The last Set or SetNot in the list wins, and two Nots cancel out.
            switch (modifier.Operator)
            {
                case BooleanOperator.Set:
                    value = operand;
                    break;
                case BooleanOperator.SetNot:
                    value = !operand;
                    break;
                case BooleanOperator.And:
                    and &= operand;
                    break;
                case BooleanOperator.Or:
                    or |= operand;
                    break;
                case BooleanOperator.Not:
                    not = !not;
                    break;
                case BooleanOperator.Xor:
                    xor ^= operand;
                    break;
            }
        }
        // With value false, Or true, And false and one Not: false becomes true, then false, then
        // true.
        return (((value | or) ^ xor) & and) ^ not;
    }
}
