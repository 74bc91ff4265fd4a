/*
 * Describes one blend onto a colour property: the colour, constant or read from a property of the
 * container, and four factors that ColorCalculator passes to Blend. The constructors give alpha
 * the same factors as the other components; the properties can set them apart afterwards.
 */
namespace Lumo.Engine.Modifiers;

/// <summary>Lays a colour on a colour property; by its alpha when no factors are given.</summary>
public class ColorModifier : PropertyModifier<Color>
{
    /// <summary>
    /// With these factors, alpha 0 leaves the property unchanged and alpha 1 replaces it.
    /// </summary>
    public ColorModifier(PropertyKey<Color> propertyName, Color constValue, int priority)
        : this(propertyName, BlendOperator.SrcAlpha, BlendOperator.OneMinusSrcAlpha, constValue, priority)
    {
    }

    public ColorModifier(PropertyKey<Color> propertyName, BlendOperator src, BlendOperator dest, Color constValue, int priority)
        : base(propertyName, constValue, priority) => SetFactors(src, dest);

    public ColorModifier(PropertyKey<Color> propertyName, PropertyKey<Color> buffPropertyName, int priority)
        : this(propertyName, BlendOperator.SrcAlpha, BlendOperator.OneMinusSrcAlpha, buffPropertyName, priority)
    {
    }

    public ColorModifier(
        PropertyKey<Color> propertyName, BlendOperator src, BlendOperator dest, PropertyKey<Color> buffPropertyName, int priority)
        : base(propertyName, buffPropertyName, priority) => SetFactors(src, dest);

    public BlendOperator SrcOperator { get; set; }
    public BlendOperator DstOperator { get; set; }
    /// <summary>
    /// Changing SrcOperator or DstOperator later does not move the alpha factors, which have to be
    /// set as well.
    /// </summary>
    public BlendOperator SrcAlphaOperator { get; set; }
    public BlendOperator DstAlphaOperator { get; set; }

    /// <summary>Multiplies the property by the colour, alpha included.</summary>
    public static ColorModifier Multiply(PropertyKey<Color> propertyName, Color constValue, int priority) =>
        new(propertyName, BlendOperator.DstColor, BlendOperator.Zero, constValue, priority);

    /// <summary>
    /// The source is weighted by the destination and the destination by 0, so 0.5 on 0.8 gives 0.5
    /// * 0.8 + 0.8 * 0 = 0.4.
    /// </summary>
    public static ColorModifier Multiply(PropertyKey<Color> propertyName, PropertyKey<Color> buffPropertyName, int priority) =>
        new(propertyName, BlendOperator.DstColor, BlendOperator.Zero, buffPropertyName, priority);

    /// <summary>Replaces the property by the colour.</summary>
    public static ColorModifier Override(PropertyKey<Color> propertyName, Color constValue, int priority) =>
        new(propertyName, BlendOperator.One, BlendOperator.Zero, constValue, priority);

    /// <summary>
    /// The old colour gets factor 0, so even a transparent colour replaces it completely.
    /// </summary>
    public static ColorModifier Override(PropertyKey<Color> propertyName, PropertyKey<Color> buffPropertyName, int priority) =>
        new(propertyName, BlendOperator.One, BlendOperator.Zero, buffPropertyName, priority);

    public override ModifierCalculator GetCalculator() => CalculatorMap.colorCalculator;

    private void SetFactors(BlendOperator src, BlendOperator dest)
    {
        SrcOperator = SrcAlphaOperator = src;
        DstOperator = DstAlphaOperator = dest;
    }
}
