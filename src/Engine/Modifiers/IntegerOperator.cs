namespace Lumo.Engine.Modifiers;

/// <summary>What an integer modifier does with its operand.</summary>
public enum IntegerOperator
{
    Set,
    Add,
    /// <summary>Added to a factor that starts at 1: two of 1 triple the value.</summary>
    AddMultiple,
    Multiply,
    BitAnd,
    BitOr,
    /// <summary>Inverts all bits of the result; the operand is not used.</summary>
    BitReverse,
    BitXor,
    BitLeftShift,
    BitRightShift,
}
