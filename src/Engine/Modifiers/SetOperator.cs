namespace Lumo.Engine.Modifiers;

/// <summary>How a modifier replaces a text, an identifier or a reference.</summary>
public enum SetOperator
{
    Set,
    SetIfNotNull,
}
