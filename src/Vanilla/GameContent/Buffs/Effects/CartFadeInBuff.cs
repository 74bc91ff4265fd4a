namespace Lumo.Vanilla.GameContent.Buffs.Effects;

/// <summary>A cart comes into view as it rolls in.</summary>
[AutoBuffDefinition(VanillaBuffNames.Cart.cartFadeIn)]
public class CartFadeInBuff : BuffDefinition
{
    public static readonly VanillaBuffPropertyMeta<Color> PROP_COLOR_MULTIPLIER = new("ColorMultiplier");
    public static readonly VanillaBuffPropertyMeta<float> PROP_ALPHA_MULTIPLIER = new("AlphaMultiplier");

    private const float INVISIBLE_X = 150;
    private const float FADE_DISTANCE = 70;

    public CartFadeInBuff(string nsp, string name) : base(nsp, name)
    {
        AddModifier(ColorModifier.Multiply(EngineEntityProps.TINT, PROP_COLOR_MULTIPLIER, 0));
        AddModifier(ColorModifier.Multiply(LogicEntityProps.LIGHT_COLOR, PROP_COLOR_MULTIPLIER, 0));
        AddModifier(new FloatModifier(LogicEntityProps.SHADOW_ALPHA, NumberOperator.Multiply, PROP_ALPHA_MULTIPLIER, 0));
    }

    public override void PostAdd(Buff buff)
    {
        base.PostAdd(buff);
        UpdateColor(buff);
    }

    public override void PostUpdate(Buff buff)
    {
        base.PostUpdate(buff);
        UpdateColor(buff);
    }

    public static void UpdateColor(Buff buff)
    {
        if (buff.GetEntity() is not { } cart)
            return;
        var alpha = Math.Clamp((cart.Position.X - INVISIBLE_X) / FADE_DISTANCE, 0, 1);
        buff.SetProperty(PROP_COLOR_MULTIPLIER, new Color(1, 1, 1, alpha));
        buff.SetProperty(PROP_ALPHA_MULTIPLIER, alpha);
    }
}
