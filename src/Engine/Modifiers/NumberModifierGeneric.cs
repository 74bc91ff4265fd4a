/*
 * Adds a NumberOperator to the operand handling of PropertyModifier, for numbers and vectors
 * alike.
 */
namespace Lumo.Engine.Modifiers;

/// <summary>Modifies a value that adds and multiplies.</summary>
public abstract class NumberModifier<T> : PropertyModifier<T>
{
    protected NumberModifier(PropertyKey<T> propertyName, NumberOperator op, T? constValue, int priority)
        : base(propertyName, constValue, priority) => Operator = op;

    protected NumberModifier(PropertyKey<T> propertyName, NumberOperator op, PropertyKey<T> buffPropertyName, int priority)
        : base(propertyName, buffPropertyName, priority) => Operator = op;

    /// <summary>
    /// Chooses which running total the operand joins; a change shows at the property's next
    /// calculation, as setting it notifies nobody.
    /// </summary>
    public NumberOperator Operator { get; set; }
}
