/*
 * Lights the background and the whole area with one white blend that fades out over 30 steps. Both
 * modifiers read the same property, so the two lights fade together.
 */
namespace Lumo.Vanilla.GameContent.Buffs.Levels;

/// <summary>A flash over the whole lawn.</summary>
[AutoBuffDefinition(VanillaBuffNames.Level.thunder)]
public class ThunderBuff : CountdownBuffDefinition
{
    public const int MAX_TIMEOUT = 30;

    public static readonly VanillaBuffPropertyMeta<Color> PROP_LIGHT_BLEND = new("LightBlend");
    public static readonly VanillaBuffPropertyMeta<int> PROP_TIMEOUT = new("Timeout");

    public ThunderBuff(string nsp, string name) : base(nsp, name, PROP_TIMEOUT, MAX_TIMEOUT)
    {
        AddModifier(new ColorModifier(LogicAreaProps.BACKGROUND_LIGHT, PROP_LIGHT_BLEND, 0));
        AddModifier(new ColorModifier(LogicAreaProps.GLOBAL_LIGHT, PROP_LIGHT_BLEND, 0));
    }

    public override void PostAdd(Buff buff)
    {
        base.PostAdd(buff);
        // Full white from the start, until the first Update writes a weaker one.
        buff.SetProperty(PROP_LIGHT_BLEND, Color.White);
    }

    protected override void Update(Buff buff, int remaining)
    {
        // Only alpha falls: 30 left gives 1, 15 gives 0.5, and 0 gives no blend at all.
        buff.SetProperty(PROP_LIGHT_BLEND, new Color(1, 1, 1, remaining / (float)MAX_TIMEOUT));
        base.Update(buff, remaining);
    }
}
