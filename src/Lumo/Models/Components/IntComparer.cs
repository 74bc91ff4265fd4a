namespace Lumo.Models.Components;

/// <summary>How a whole number is compared with another.</summary>
public enum IntComparer
{
    Equals = 0,
    NotEqual = 1,
    Greater = 2,
    Less = 3,
    GEqual = 4,
    LEqual = 5,
}
