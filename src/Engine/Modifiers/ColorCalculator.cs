/*
 * Computes a colour property from its base value and its ColorModifiers. CalculateGeneric goes
 * through the priorities and, within one, through the list in order; each fitting modifier is
 * blended over the result so far. Order therefore matters: a modifier that replaces the colour
 * hides all those before it.
 */
namespace Lumo.Engine.Modifiers;

/// <summary>Lays the modifiers' colours on the property's, one after the other, the lowest priority first.</summary>
public class ColorCalculator : ModifierCalculator<Color, ColorModifier>
{
    public override Color CalculateGeneric(Color value, IReadOnlyList<ModifierSourceItem> modifiers)
    {
        int? priority = null;
        while (PriorityGroups.Ascend(modifiers, ref priority))
        {
            for (var i = 0; i < modifiers.Count; i++)
            {
                var item = modifiers[i];
                if (item.modifier is not ColorModifier modifier || modifier.Priority != priority)
                    continue;
                var color = modifier.GetModifierValueGeneric(item.container);
                // The condition is tested on the modifier's own colour, not on the result so far.
                if (modifier.FitsConditionGeneric(color))
                    value = Blend(
                        color, value, modifier.SrcOperator, modifier.DstOperator, modifier.SrcAlphaOperator, modifier.DstAlphaOperator);
            }
        }
        return value;
    }

    /// <summary>
    /// Uses the same two factors for alpha as for red, green and blue.
    /// </summary>
    public static Color Blend(Color src, Color dst, BlendOperator srcOp, BlendOperator dstOp) => Blend(src, dst, srcOp, dstOp, srcOp, dstOp);

    /// <summary>
    /// Each component is source times its factor plus destination times its factor. With SrcAlpha
    /// and OneMinusSrcAlpha, a source of red 1 and alpha 0.25 over red 0.2 gives 1 * 0.25 + 0.2 *
    /// 0.75 = 0.4. The sum is not clamped here: One and One with 0.75 and 0.5 pass 1.25 on.
    /// </summary>
    public static Color Blend(
        Color src, Color dst, BlendOperator srcOp, BlendOperator dstOp, BlendOperator srcAOp, BlendOperator dstAOp) =>
        new(
            src.R * GetBlendedComponent(src, dst, srcOp, 0) + dst.R * GetBlendedComponent(src, dst, dstOp, 0),
            src.G * GetBlendedComponent(src, dst, srcOp, 1) + dst.G * GetBlendedComponent(src, dst, dstOp, 1),
            src.B * GetBlendedComponent(src, dst, srcOp, 2) + dst.B * GetBlendedComponent(src, dst, dstOp, 2),
            src.A * GetBlendedComponent(src, dst, srcAOp, 3) + dst.A * GetBlendedComponent(src, dst, dstAOp, 3));

    /// <summary>The factor of one component: 0 red, 1 green, 2 blue, 3 alpha.</summary>
    public static float GetBlendedComponent(Color src, Color dst, BlendOperator op, int compIndex) => op switch
    {
        BlendOperator.One => 1,
        BlendOperator.Zero => 0,
        BlendOperator.SrcAlpha => src.A,
        BlendOperator.DstAlpha => dst.A,
        BlendOperator.OneMinusSrcAlpha => 1 - src.A,
        BlendOperator.OneMinusDstAlpha => 1 - dst.A,
        BlendOperator.SrcColor => Component(src, compIndex),
        BlendOperator.DstColor => Component(dst, compIndex),
        BlendOperator.OneMinusSrcColor => 1 - Component(src, compIndex),
        BlendOperator.OneMinusDstColor => 1 - Component(dst, compIndex),
        _ => 0,
    };

    /// <summary>
    /// Any index other than 0, 1 or 2 reads alpha.
    /// </summary>
    private static float Component(Color color, int index) => index switch
    {
        0 => color.R,
        1 => color.G,
        2 => color.B,
        _ => color.A,
    };
}
