namespace Lumo.Logic.Sprites;

/// <summary>Replaces pictures.</summary>
public class SpriteReferenceCalculator : SetModifierCalculator<SpriteReference>;
