/*
 * Multiplies the global light by black for most of a 330-step countdown, then brings the light
 * back over the last 30 steps.
 */
namespace Lumo.Vanilla.GameContent.Buffs.Levels;

/// <summary>The sun goes out for a while.</summary>
[AutoBuffDefinition(VanillaBuffNames.Level.taintedSun)]
public class TaintedSunBuff : CountdownBuffDefinition
{
    public const int MAX_TIMEOUT = 330;
    public const int FADE_MAX_TIMEOUT = 30;

    public static readonly VanillaBuffPropertyMeta<Color> PROP_LIGHT_MULTIPLIER = new("LightMultiplier");
    public static readonly VanillaBuffPropertyMeta<int> PROP_TIMEOUT = new("Timeout");

    public TaintedSunBuff(string nsp, string name) : base(nsp, name, PROP_TIMEOUT, MAX_TIMEOUT) =>
        AddModifier(ColorModifier.Multiply(LogicAreaProps.GLOBAL_LIGHT, PROP_LIGHT_MULTIPLIER, 0));

    public override void PostAdd(Buff buff)
    {
        base.PostAdd(buff);
        // Dark at once, without waiting for the first Update.
        buff.SetProperty(PROP_LIGHT_MULTIPLIER, Color.Black);
    }

    protected override void Update(Buff buff, int remaining)
    {
        // Above 30 the clamp holds this at 0; with 15 left it is 0.5, and at 0 it is 1, which
        // leaves the light unchanged.
        buff.SetProperty(PROP_LIGHT_MULTIPLIER, LevelLight.Gray(Math.Clamp(1 - remaining / (float)FADE_MAX_TIMEOUT, 0, 1)));
        base.Update(buff, remaining);
    }
}
