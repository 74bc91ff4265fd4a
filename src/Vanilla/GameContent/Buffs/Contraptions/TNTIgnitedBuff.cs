namespace Lumo.Vanilla.GameContent.Buffs.Contraptions;

/// <summary>The fuse burns.</summary>
[AutoBuffDefinition(VanillaBuffNames.Contraption.tntIgnited)]
public class TNTIgnitedBuff : BuffDefinition
{
    public static readonly VanillaBuffPropertyMeta<int> PROP_TIME = new("Time");
    public static readonly VanillaBuffPropertyMeta<Color> PROP_COLOR = new("Color");

    private const int BLINK_TIME = 15;

    public TNTIgnitedBuff(string nsp, string name) : base(nsp, name)
    {
        AddModifier(new BooleanModifier(EngineEntityProps.INVINCIBLE, true, 0));
        AddModifier(new ColorModifier(EngineEntityProps.COLOR_OFFSET, PROP_COLOR, 0));
    }

    public override void PostAdd(Buff buff)
    {
        base.PostAdd(buff);
        buff.SetProperty(PROP_TIME, 0);
        UpdateColor(buff);
    }

    public override void PostUpdate(Buff buff)
    {
        base.PostUpdate(buff);
        UpdateColor(buff);
        buff.SetProperty(PROP_TIME, buff.GetProperty(PROP_TIME) + 1);
    }

    private static void UpdateColor(Buff buff)
    {
        var phase = buff.GetProperty(PROP_TIME) % BLINK_TIME / (float)BLINK_TIME;
        buff.SetProperty(PROP_COLOR, new Color(1, 1, 1, (MathF.Sin(phase * MathF.Tau) + 1) / 2));
    }
}
