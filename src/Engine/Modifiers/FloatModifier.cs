/*
 * Supplies float arithmetic for the inherited priority-by-priority fold, with 1 as the factor that
 * leaves a value unchanged.
 */
namespace Lumo.Engine.Modifiers;

/// <summary>Modifies a number.</summary>
public class FloatModifier : NumberModifier<float>
{
    public FloatModifier(PropertyKey<float> propertyName, NumberOperator op, float constValue, int priority)
        : base(propertyName, op, constValue, priority)
    {
    }

    public FloatModifier(PropertyKey<float> propertyName, NumberOperator op, PropertyKey<float> buffPropertyName, int priority)
        : base(propertyName, op, buffPropertyName, priority)
    {
    }

    public override ModifierCalculator GetCalculator() => CalculatorMap.floatCalculator;
}
