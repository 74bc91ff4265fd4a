namespace Lumo.Vanilla.GameContent.Buffs.Contraptions;

/// <summary>Has a picture too many in its eye.</summary>
[AutoBuffDefinition("stone_eye_charged")]
public class StoneEyeChargedBuff : BuffDefinition
{
    public static readonly VanillaBuffPropertyMeta<int> PROP_TIME = new("Time");
    public static readonly VanillaBuffPropertyMeta<Color> PROP_COLOR_OFFSET = new("ColorOffset");

    private const int PULSE_TIME = 30;

    public StoneEyeChargedBuff(string nsp, string name) : base(nsp, name) =>
        AddModifier(new ColorModifier(EngineEntityProps.COLOR_OFFSET, PROP_COLOR_OFFSET, 0));

    public override void PostAdd(Buff buff)
    {
        base.PostAdd(buff);
        UpdateColor(buff);
    }

    public override void PostUpdate(Buff buff)
    {
        base.PostUpdate(buff);
        buff.SetProperty(PROP_TIME, (buff.GetProperty(PROP_TIME) + 1) % PULSE_TIME);
        UpdateColor(buff);
    }

    private static void UpdateColor(Buff buff) =>
        buff.SetProperty(PROP_COLOR_OFFSET, new Color(1, 1, 1, 1 - buff.GetProperty(PROP_TIME) / (float)PULSE_TIME));
}
