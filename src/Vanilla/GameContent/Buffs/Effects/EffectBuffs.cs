namespace Lumo.Vanilla.GameContent.Buffs.Effects;

[AutoBuffDefinition(VanillaBuffNames.Effect.breakoutBoardUpgrade)]
public class BreakoutBoardUpgradeBuff : BuffDefinition
{
    public BreakoutBoardUpgradeBuff(string nsp, string name) : base(nsp, name)
    {
        AddModifier(new Vector3Modifier(EngineEntityProps.SIZE, NumberOperator.Add, new Vector3(0, 0, 80), 0));
        AddModifier(new Vector3Modifier(LogicEntityProps.SHADOW_SCALE, NumberOperator.Add, new Vector3(0, 1, 0), 0));
    }
}

/// <summary>Ice: it does not dry up.</summary>
[AutoBuffDefinition(VanillaBuffNames.Effect.waterStainFrozen)]
public class WaterStainFrozenBuff : BuffDefinition
{
    public const float MAX_TIMEOUT_SECONDS = 40;

    public static readonly VanillaBuffPropertyMeta<int> PROP_TIMEOUT = new("timeout");

    public WaterStainFrozenBuff(string nsp, string name) : base(nsp, name) => AddModifier(new ColorModifier(
        EngineEntityProps.TINT, BlendOperator.One, BlendOperator.OneMinusSrcColor, new Color(0.75f, 0.75f, 0.75f), 0));

    public override void PostUpdate(Buff buff)
    {
        base.PostUpdate(buff);
        if (buff.GetEntity() is { } stain)
            stain.Timeout = stain.GetMaxTimeout();
        if (buff.CountDown(PROP_TIMEOUT) <= 0)
            buff.Remove();
    }

    public static int GetTimeout(Buff buff) => buff.GetProperty(PROP_TIMEOUT);
    public static void SetTimeout(Buff buff, int value) => buff.SetProperty(PROP_TIMEOUT, value);
    public static void ResetTimeout(Buff buff) => SetTimeout(buff, Ticks.FromSeconds(MAX_TIMEOUT_SECONDS));
}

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
