/*
 * Ties a replacement text and its SetOperator to the shared text calculator. Texts are not joined:
 * one operand replaces the value, or the value stays when no modifier qualifies.
 */
namespace Lumo.Engine.Modifiers;

/// <summary>Replaces a text.</summary>
public class StringModifier : SetModifier<string>
{
    public StringModifier(PropertyKey<string> propertyName, SetOperator op, string? constValue, int priority)
        : base(propertyName, op, constValue, priority)
    {
    }

    public StringModifier(PropertyKey<string> propertyName, SetOperator op, PropertyKey<string> buffPropertyName, int priority)
        : base(propertyName, op, buffPropertyName, priority)
    {
    }

    public override ModifierCalculator GetCalculator() => CalculatorMap.stringCalculator;
}
