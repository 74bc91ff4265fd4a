namespace Lumo.Engine.Modifiers;

/// <summary>Anything that yields a modifier's operand.</summary>
public interface IPropertyModifier
{
    object? GetModifierValue(IModifierSource? container);
}
