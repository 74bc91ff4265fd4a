namespace Lumo.Vanilla.GameContent.Buffs.Contraptions;

/// <summary>Red iron: nothing hurts it for five seconds.</summary>
[AutoBuffDefinition(VanillaBuffNames.Contraption.ironCurtain)]
public class IronCurtainBuff : BuffDefinition
{
    public static readonly VanillaBuffPropertyMeta<int> PROP_TIMEOUT = new("Timeout");
    public static readonly VanillaBuffPropertyMeta<Color> PROP_TINT = new("Tint");

    internal const int TIME = 150;

    private const float PULSE_TIME = 15;

    public IronCurtainBuff(string nsp, string name) : base(nsp, name)
    {
        AddModifier(new BooleanModifier(EngineEntityProps.INVINCIBLE, true, 0));
        AddModifier(ColorModifier.Multiply(EngineEntityProps.TINT, PROP_TINT, 0));
        // Glowing iron, or blue machines would turn black.
        AddModifier(new ColorModifier(EngineEntityProps.COLOR_OFFSET, new Color(0.9f, 0.15f, 0.1f, 0.4f), 0));
    }

    public override void PostAdd(Buff buff)
    {
        base.PostAdd(buff);
        buff.SetProperty(PROP_TIMEOUT, TIME);
    }

    public override void PostUpdate(Buff buff)
    {
        base.PostUpdate(buff);
        var remaining = buff.CountDown(PROP_TIMEOUT);
        buff.SetProperty(PROP_TINT, new Color(0.25f * MathF.Cos(remaining / PULSE_TIME * MathF.Tau) + 0.5f, 0, 0));
        if (remaining <= 0)
            buff.Remove();
    }
}
