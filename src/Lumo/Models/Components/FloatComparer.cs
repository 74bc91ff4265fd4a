namespace Lumo.Models.Components;

/// <summary>How a number is compared with another.</summary>
public enum FloatComparer
{
    Greater = 0,
    Less = 1,
}
