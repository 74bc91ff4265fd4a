/*
 * Holds one calculator for each kind of value, which modifiers return from GetCalculator.
 * BooleanCalculator and ColorCalculator work on local variables alone, so one object can serve
 * many properties.
 */
namespace Lumo.Engine.Modifiers;

/// <summary>The shared calculators of the engine's own modifiers.</summary>
public static class CalculatorMap
{
    /// <summary>
    /// Typed as the base class because that is what GetCalculator returns.
    /// </summary>
    public static readonly ModifierCalculator booleanCalculator = new BooleanCalculator();
    public static readonly ModifierCalculator stringCalculator = new StringCalculator();
    public static readonly ModifierCalculator namespaceIDCalculator = new NamespaceIDCalculator();
    public static readonly ModifierCalculator namespaceIDArrayCalculator = new NamespaceIDArrayCalculator();
    public static readonly ModifierCalculator intCalculator = new IntCalculator();
    public static readonly ModifierCalculator floatCalculator = new FloatCalculator();
    public static readonly ModifierCalculator vector3Calculator = new Vector3Calculator();
    public static readonly ModifierCalculator colorCalculator = new ColorCalculator();
}
