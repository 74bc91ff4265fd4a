namespace Lumo.Platform.Input;

/// <summary>Text that an input method is still putting together, and the part of it that is being changed.</summary>
public readonly record struct Composition(string Text, int Start, int Length)
{
    public static readonly Composition None = new("", 0, 0);
}
