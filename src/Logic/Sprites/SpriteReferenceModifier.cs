namespace Lumo.Logic.Sprites;

/// <summary>Replaces a picture.</summary>
public class SpriteReferenceModifier : SetModifier<SpriteReference>
{
    private static readonly SpriteReferenceCalculator calculator = new();

    public SpriteReferenceModifier(PropertyKey<SpriteReference> propertyName, SetOperator op, SpriteReference? constValue, int priority = 0)
        : base(propertyName, op, constValue, priority)
    {
    }

    public SpriteReferenceModifier(
        PropertyKey<SpriteReference> propertyName, SetOperator op, PropertyKey<SpriteReference> buffPropertyName, int priority = 0)
        : base(propertyName, op, buffPropertyName, priority)
    {
    }

    public override ModifierCalculator GetCalculator() => calculator;
}
