namespace Lumo.Engine.Modifiers;

/// <summary>Replaces identifiers.</summary>
public class NamespaceIDCalculator : SetModifierCalculator<NamespaceID>;
