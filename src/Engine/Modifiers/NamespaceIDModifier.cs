/*
 * Ties a replacement identifier and its SetOperator to the shared identifier calculator.
 */
namespace Lumo.Engine.Modifiers;

/// <summary>Replaces an identifier.</summary>
public class NamespaceIDModifier : SetModifier<NamespaceID>
{
    /// <summary>
    /// A null constant under Set replaces the value with null; under SetIfNotNull the modifier is
    /// passed over.
    /// </summary>
    public NamespaceIDModifier(PropertyKey<NamespaceID> propertyName, SetOperator op, NamespaceID? constValue, int priority)
        : base(propertyName, op, constValue, priority)
    {
    }

    public NamespaceIDModifier(PropertyKey<NamespaceID> propertyName, SetOperator op, PropertyKey<NamespaceID> buffPropertyName, int priority)
        : base(propertyName, op, buffPropertyName, priority)
    {
    }

    public override ModifierCalculator GetCalculator() => CalculatorMap.namespaceIDCalculator;
}
