/*
 * Describes one change to a boolean property: the operator, and an operand that is either constant
 * or read from a property of the modifier's container. BooleanCalculator does the work.
 */
namespace Lumo.Engine.Modifiers;

/// <summary>Modifies a flag; sets it when no operator is given.</summary>
public class BooleanModifier : PropertyModifier<bool>
{
    public BooleanModifier(PropertyKey<bool> propertyName, bool constValue, int priority)
        : this(propertyName, BooleanOperator.Set, constValue, priority)
    {
    }

    public BooleanModifier(PropertyKey<bool> propertyName, BooleanOperator op, bool constValue, int priority)
        : base(propertyName, constValue, priority) => Operator = op;

    public BooleanModifier(PropertyKey<bool> propertyName, PropertyKey<bool> buffPropertyName, int priority)
        : this(propertyName, BooleanOperator.Set, buffPropertyName, priority)
    {
    }

    public BooleanModifier(PropertyKey<bool> propertyName, BooleanOperator op, PropertyKey<bool> buffPropertyName, int priority)
        : base(propertyName, buffPropertyName, priority) => Operator = op;

    /// <summary>
    /// Read at each calculation, so a change counts from the next one on.
    /// </summary>
    public BooleanOperator Operator { get; set; }

    /// <summary>
    /// Must return a calculator that recognises BooleanModifier, since BooleanCalculator skips
    /// other types.
    /// </summary>
    public override ModifierCalculator GetCalculator() => CalculatorMap.booleanCalculator;
}
