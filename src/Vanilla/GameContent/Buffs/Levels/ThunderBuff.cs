namespace Lumo.Vanilla.GameContent.Buffs.Levels;

/// <summary>A flash over the whole lawn.</summary>
[AutoBuffDefinition(VanillaBuffNames.Level.thunder)]
public class ThunderBuff : BuffDefinition
{
    public const int MAX_TIMEOUT = 30;

    public static readonly VanillaBuffPropertyMeta<Color> PROP_LIGHT_BLEND = new("LightBlend");
    public static readonly VanillaBuffPropertyMeta<int> PROP_TIMEOUT = new("Timeout");

    public ThunderBuff(string nsp, string name) : base(nsp, name)
    {
        AddModifier(new ColorModifier(LogicAreaProps.BACKGROUND_LIGHT, PROP_LIGHT_BLEND, 0));
        AddModifier(new ColorModifier(LogicAreaProps.GLOBAL_LIGHT, PROP_LIGHT_BLEND, 0));
    }

    public override void PostAdd(Buff buff)
    {
        base.PostAdd(buff);
        buff.SetProperty(PROP_LIGHT_BLEND, Color.White);
        buff.SetProperty(PROP_TIMEOUT, MAX_TIMEOUT);
    }

    public override void PostUpdate(Buff buff)
    {
        base.PostUpdate(buff);
        var remaining = buff.CountDown(PROP_TIMEOUT);
        buff.SetProperty(PROP_LIGHT_BLEND, new Color(1, 1, 1, remaining / (float)MAX_TIMEOUT));
        if (remaining <= 0)
            buff.Remove();
    }
}
