/*
 * Ties an int operand and its IntegerOperator to the shared int calculator. That calculator
 * accepts modifiers by their IntegerModifier base, so the operator, not this class, decides what
 * happens to the value.
 */
namespace Lumo.Engine.Modifiers;

/// <summary>Modifies a whole number or a set of bits.</summary>
public class IntModifier : IntegerModifier<int>
{
    public IntModifier(PropertyKey<int> propertyName, IntegerOperator op, int constValue, int priority)
        : base(propertyName, op, constValue, priority)
    {
    }

    public IntModifier(PropertyKey<int> propertyName, IntegerOperator op, PropertyKey<int> buffPropertyName, int priority)
        : base(propertyName, op, buffPropertyName, priority)
    {
    }

    public override ModifierCalculator GetCalculator() => CalculatorMap.intCalculator;
}
