/*
 * Adds a SetOperator to the operand handling of PropertyModifier, for reference types.
 */
namespace Lumo.Engine.Modifiers;

/// <summary>Replaces a reference; the highest priority wins.</summary>
public abstract class SetModifier<T> : PropertyModifier<T> where T : class
{
    protected SetModifier(PropertyKey<T> propertyName, SetOperator op, T? constValue, int priority)
        : base(propertyName, constValue, priority) => Operator = op;

    protected SetModifier(PropertyKey<T> propertyName, SetOperator op, PropertyKey<T> buffPropertyName, int priority)
        : base(propertyName, buffPropertyName, priority) => Operator = op;

    /// <summary>
    /// Decides what a null operand does: Set lets it replace the value, SetIfNotNull leaves the
    /// choice to the next modifier in line.
    /// </summary>
    public SetOperator Operator { get; set; }
}
