namespace Lumo.Models.Components;

/// <summary>Shows something while there is more or less damage than a part of the whole.</summary>
public sealed class DamagePercentObjectActivator : ModelPropertyObjectActivator
{
    public FloatComparer comparer;
    public int numerator = 1;
    public int denominator = 2;

    public static bool Compare(float value, float target, FloatComparer comparer) => comparer switch
    {
        FloatComparer.Greater => value > target,
        FloatComparer.Less => value < target,
        _ => false,
    };

    protected override bool GetActive() =>
        Compare(Model?.GetProperty<float>(DamagePercentSpriteSetter.DAMAGE_PERCENT) ?? 0, (float)numerator / denominator, comparer);
}
