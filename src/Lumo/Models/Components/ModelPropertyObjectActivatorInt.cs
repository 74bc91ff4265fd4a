/*
 * Compares an integer property with a constant, and the base class makes the object active or not
 * by the result in each frame.
 */
namespace Lumo.Models.Components;

/// <summary>Shows something while a number is as it should be.</summary>
public sealed class ModelPropertyObjectActivatorInt : ModelPropertyObjectActivator
{
    public string propertyName = string.Empty;
    public IntComparer comparer;
    public int constValue;

    public static bool Compare(int value, int target, IntComparer comparer) => comparer switch
    {
        IntComparer.Equals => value == target,
        IntComparer.NotEqual => value != target,
        IntComparer.Greater => value > target,
        IntComparer.Less => value < target,
        IntComparer.GEqual => value >= target,
        IntComparer.LEqual => value <= target,
        _ => false,
    };

    /// <summary>
    /// Without a model the value counts as 0. With GEqual and a constant of 3, 3 shows the object
    /// and 2 hides it.
    /// </summary>
    protected override bool GetActive() => Compare(Model?.GetProperty<int>(propertyName) ?? 0, constValue, comparer);
}
