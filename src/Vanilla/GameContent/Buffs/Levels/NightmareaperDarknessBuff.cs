namespace Lumo.Vanilla.GameContent.Buffs.Levels;

/// <summary>The reaper brings the night with him.</summary>
[AutoBuffDefinition(VanillaBuffNames.Level.nightmareaperDarkness)]
public class NightmareaperDarknessBuff : CountdownBuffDefinition
{
    public const float MAX_DARKNESS = 1;
    public const int FADE_TIME = 30;

    public static readonly VanillaBuffPropertyMeta<Color> PROP_LIGHT_MULTIPLIER = new("LightMultiplier");
    public static readonly VanillaBuffPropertyMeta<int> PROP_TIME = new("Time");
    public static readonly VanillaBuffPropertyMeta<int> PROP_TIMEOUT = new("Timeout");

    public NightmareaperDarknessBuff(string nsp, string name) : base(nsp, name, PROP_TIMEOUT) =>
        AddModifier(ColorModifier.Multiply(LogicAreaProps.GLOBAL_LIGHT, PROP_LIGHT_MULTIPLIER, 0));

    public override void PostAdd(Buff buff)
    {
        base.PostAdd(buff);
        buff.SetProperty(PROP_LIGHT_MULTIPLIER, Color.White);
    }

    protected override void Update(Buff buff, int remaining)
    {
        var time = buff.GetProperty(PROP_TIME) + 1;
        buff.SetProperty(PROP_TIME, time);
        var darkness = MAX_DARKNESS * Math.Min(time, remaining) / FADE_TIME;
        buff.SetProperty(PROP_LIGHT_MULTIPLIER, LevelLight.Gray(Math.Clamp(1 - darkness, 0, 1)));
        base.Update(buff, remaining);
    }

    public static void CancelDarkness(Buff buff) => buff.SetProperty(PROP_TIMEOUT, FADE_TIME);
}
