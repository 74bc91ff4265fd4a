namespace Lumo.Engine.Modifiers;

/// <summary>Replaces texts.</summary>
public class StringCalculator : SetModifierCalculator<string>;
