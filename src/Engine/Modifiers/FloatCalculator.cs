namespace Lumo.Engine.Modifiers;

/// <summary>Computes modified numbers.</summary>
public class FloatCalculator : NumberModifierCalculator<float>
{
    public override float GetDefaultMultiple() => 1;
    public override float AddValue(float value1, float value2) => value1 + value2;
    public override float MultiplyValue(float value1, float value2) => value1 * value2;
}
