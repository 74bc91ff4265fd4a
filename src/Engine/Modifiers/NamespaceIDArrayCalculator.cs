namespace Lumo.Engine.Modifiers;

/// <summary>Replaces lists of identifiers.</summary>
public class NamespaceIDArrayCalculator : SetModifierCalculator<NamespaceID[]>;
