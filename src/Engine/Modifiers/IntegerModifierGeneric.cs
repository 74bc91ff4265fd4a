/*
 * Adds an IntegerOperator to the operand handling of PropertyModifier.
 */
namespace Lumo.Engine.Modifiers;

/// <summary>Modifies a whole number, bits included.</summary>
public abstract class IntegerModifier<T> : PropertyModifier<T>
{
    protected IntegerModifier(PropertyKey<T> propertyName, IntegerOperator op, T? constValue, int priority)
        : base(propertyName, constValue, priority) => Operator = op;

    protected IntegerModifier(PropertyKey<T> propertyName, IntegerOperator op, PropertyKey<T> buffPropertyName, int priority)
        : base(propertyName, buffPropertyName, priority) => Operator = op;

    /// <summary>
    /// Read by the calculator while it gathers operands. Setting it raises no event, so a new
    /// operator takes effect at the property's next calculation.
    /// </summary>
    public IntegerOperator Operator { get; set; }
}
