/*
 * Ties a vector operand and its NumberOperator to the shared vector calculator. To scale one axis
 * with Multiply, the other components must be 1; with AddMultiple they must be 0.
 */
namespace Lumo.Engine.Modifiers;

/// <summary>Modifies a vector, each component by itself.</summary>
public class Vector3Modifier : NumberModifier<Vector3>
{
    public Vector3Modifier(PropertyKey<Vector3> propertyName, NumberOperator op, Vector3 constValue, int priority)
        : base(propertyName, op, constValue, priority)
    {
    }

    public Vector3Modifier(PropertyKey<Vector3> propertyName, NumberOperator op, PropertyKey<Vector3> buffPropertyName, int priority)
        : base(propertyName, op, buffPropertyName, priority)
    {
    }

    public override ModifierCalculator GetCalculator() => CalculatorMap.vector3Calculator;
}
