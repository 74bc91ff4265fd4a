namespace Lumo.Engine.Modifiers;

/// <summary>What a number or vector modifier does with its operand.</summary>
public enum NumberOperator
{
    Set,
    Add,
    /// <summary>Added to a factor that starts at 1: two of 0.5 double the value.</summary>
    AddMultiple,
    Multiply,
}
