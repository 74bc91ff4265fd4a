namespace Lumo.Engine.Modifiers;

/// <summary>The container of a modifier: the object on whose behalf it acts, and whose properties it may read its operand from.</summary>
public interface IModifierSource
{
    T? GetProperty<T>(PropertyKey<T> name);
}
