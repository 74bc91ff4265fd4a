namespace Lumo.Engine.Modifiers;

/// <summary>What a boolean modifier does with its operand.</summary>
public enum BooleanOperator
{
    Set,
    SetNot,
    And,
    Or,
    /// <summary>Negates the result; the operand is not used.</summary>
    Not,
    Xor,
}
