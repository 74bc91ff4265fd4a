/*
 * Ties a replacement array and its SetOperator to the shared calculator for arrays of identifiers.
 * The array is replaced whole, never merged, and a constant one is handed out as the same instance
 * that the modifier holds.
 */
namespace Lumo.Engine.Modifiers;

/// <summary>Replaces a list of identifiers.</summary>
public class NamespaceIDArrayModifier : SetModifier<NamespaceID[]>
{
    public NamespaceIDArrayModifier(PropertyKey<NamespaceID[]> propertyName, SetOperator op, NamespaceID[]? constValue, int priority)
        : base(propertyName, op, constValue, priority)
    {
    }

    public NamespaceIDArrayModifier(PropertyKey<NamespaceID[]> propertyName, SetOperator op, PropertyKey<NamespaceID[]> buffPropertyName, int priority)
        : base(propertyName, op, buffPropertyName, priority)
    {
    }

    public override ModifierCalculator GetCalculator() => CalculatorMap.namespaceIDArrayCalculator;
}
