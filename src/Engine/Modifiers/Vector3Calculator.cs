/*
 * Supplies vector arithmetic for the inherited fold.
 */
namespace Lumo.Engine.Modifiers;

/// <summary>Computes modified vectors, each component by itself.</summary>
public class Vector3Calculator : NumberModifierCalculator<Vector3>
{
    public override Vector3 GetDefaultMultiple() => Vector3.One;
    public override Vector3 AddValue(Vector3 value1, Vector3 value2) => value1 + value2;
    /// <summary>
    /// Multiplies matching components: (1, 2, 3) and (2, 2, 0) give (2, 4, 0).
    /// </summary>
    public override Vector3 MultiplyValue(Vector3 value1, Vector3 value2) => Vector3.Scale(value1, value2);
}
