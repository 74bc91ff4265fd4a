/*
 * Folds the integer modifiers of a property into its value. CalculateGeneric walks the priorities
 * upwards and passes the result of one CalculateGroup call to the next. CalculateGroup first
 * gathers the operands of its priority into a Group and then applies them in a fixed order, so the
 * list order decides just which Set wins. Subclasses supply the arithmetic and the neutral values.
 */
namespace Lumo.Engine.Modifiers;

/// <summary>
/// Priority by priority: sets bits, toggles them, masks, shifts, adds, multiplies, and last inverts. Each priority starts from the
/// result of the one below.
/// </summary>
public abstract class IntegerModifierCalculator<T> : ModifierCalculator<T, IntegerModifier<T>> where T : struct
{
    public override T CalculateGeneric(T value, IReadOnlyList<ModifierSourceItem> modifiers)
    {
        // Null makes Ascend begin at the lowest priority; it sets null again when none is left.
        int? priority = null;
        while (PriorityGroups.Ascend(modifiers, ref priority))
            value = CalculateGroup(value, modifiers, priority.GetValueOrDefault());
        return value;
    }

    public abstract T GetDefaultMultiple();
    public abstract T GetDefaultAndValue();
    public abstract T AddValue(T value1, T value2);
    public abstract T MultiplyValue(T value1, T value2);
    public abstract T OrValue(T value1, T value2);
    public abstract T XorValue(T value1, T value2);
    public abstract T AndValue(T value1, T value2);

    /// <summary>Counts shifts, left ones up and right ones down; <see cref="ShiftValue"/> applies the sum once.</summary>
    public abstract T LeftShiftBits(T bits, T offset);
    public abstract T RightShiftBits(T bits, T offset);
    public abstract T ShiftValue(T value1, T bits);
    public abstract T ReverseValue(T value);

    private T CalculateGroup(T value, IReadOnlyList<ModifierSourceItem> modifiers, int priority)
    {
        // The fields left out start at zero, which is neutral for or, xor, shift and add. The mask
        // and both factors need their own neutral values, since zero there would wipe out the
        // value.
        var group = new Group { Base = value, And = GetDefaultAndValue(), AddMultiple = GetDefaultMultiple(), Multiply = GetDefaultMultiple() };
        for (var i = 0; i < modifiers.Count; i++)
        {
            var item = modifiers[i];
            if (item.modifier is not IntegerModifier<T> modifier || modifier.Priority != priority)
                continue;
            // The operand is read anew in each calculation, so the condition judges the
            // container's present value.
            var operand = modifier.GetModifierValueGeneric(item.container);
            if (modifier.FitsConditionGeneric(operand))
                Gather(ref group, modifier.Operator, operand);
        }
        // With base 5, or 2, xor 1, and 6, shift 1, add 3 and additive factor 2: 5 becomes 7, 6,
        // 6, 12, 15 and finally 30.
        var result = AndValue(XorValue(OrValue(group.Base, group.Or), group.Xor), group.And);
        result = AddValue(ShiftValue(result, group.Shift), group.Add);
        result = MultiplyValue(MultiplyValue(result, group.AddMultiple), group.Multiply);
        return group.Reverse ? ReverseValue(result) : result;
    }

    private void Gather(ref Group group, IntegerOperator op, T operand)
    {
        switch (op)
        {
            case IntegerOperator.Set:
                // Replaces the base alone: other operands of this priority still apply, even those
                // gathered earlier. The last Set in the list wins.
                group.Base = operand;
                break;
            case IntegerOperator.Add:
                group.Add = AddValue(group.Add, operand);
                break;
            case IntegerOperator.AddMultiple:
                group.AddMultiple = AddValue(group.AddMultiple, operand);
                break;
            case IntegerOperator.Multiply:
                group.Multiply = MultiplyValue(group.Multiply, operand);
                break;
            case IntegerOperator.BitAnd:
                group.And = AndValue(group.And, operand);
                break;
            case IntegerOperator.BitOr:
                group.Or = OrValue(group.Or, operand);
                break;
            case IntegerOperator.BitReverse:
                // Two inversions of one priority cancel out; the operand matters to the condition
                // but not to the result.
                group.Reverse = !group.Reverse;
                break;
            case IntegerOperator.BitXor:
                group.Xor = XorValue(group.Xor, operand);
                break;
            case IntegerOperator.BitLeftShift:
                group.Shift = LeftShiftBits(group.Shift, operand);
                break;
            case IntegerOperator.BitRightShift:
                group.Shift = RightShiftBits(group.Shift, operand);
                break;
        }
    }

    private struct Group
    {
        public T Base, And, Or, Xor, Shift, Add, AddMultiple, Multiply;
        public bool Reverse;
    }
}
