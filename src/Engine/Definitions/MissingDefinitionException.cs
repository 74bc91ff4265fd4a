namespace Lumo.Engine.Definitions;

/// <summary>Content that something refers to is not loaded.</summary>
public class MissingDefinitionException : Exception
{
    public MissingDefinitionException() { }
    public MissingDefinitionException(string message) : base(message) { }
    public MissingDefinitionException(string message, Exception inner) : base(message, inner) { }
}
