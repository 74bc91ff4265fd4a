namespace Lumo.Engine.Modifiers;

/// <summary>The modifiers of one property do not agree on how to compute it.</summary>
public class MultipleValueModifierException : Exception
{
    public MultipleValueModifierException()
    {
    }

    public MultipleValueModifierException(string message) : base(message)
    {
    }

    public MultipleValueModifierException(string message, Exception innerException) : base(message, innerException)
    {
    }
}
