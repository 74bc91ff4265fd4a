namespace Lumo.Vanilla.GameContent.Buffs.Levels;

/// <summary>A thunderstorm that darkens the lawn.</summary>
[AutoBuffDefinition(VanillaBuffNames.Level.frankensteinStage)]
public class FrankensteinStageBuff : BuffDefinition
{
    public const int MAX_THUNDER_TIMEOUT = 150;
    public const int MAX_TIME = 30;

    public static readonly VanillaBuffPropertyMeta<Color> PROP_LIGHT_MULTIPLIER = new("LightMultiplier");
    public static readonly VanillaBuffPropertyMeta<int> PROP_TIME = new("Time");
    public static readonly VanillaBuffPropertyMeta<int> PROP_THUNDER_TIMEOUT = new("ThunderTimeout");

    public FrankensteinStageBuff(string nsp, string name) : base(nsp, name) =>
        AddModifier(ColorModifier.Multiply(LogicAreaProps.GLOBAL_LIGHT, PROP_LIGHT_MULTIPLIER, 0));

    public override void PostAdd(Buff buff)
    {
        base.PostAdd(buff);
        buff.SetProperty(PROP_LIGHT_MULTIPLIER, Color.White);
        buff.SetProperty(PROP_THUNDER_TIMEOUT, MAX_THUNDER_TIMEOUT);
    }

    public override void PostUpdate(Buff buff)
    {
        base.PostUpdate(buff);
        if (buff.CountDown(PROP_THUNDER_TIMEOUT) <= 0)
        {
            buff.Level.Thunder();
            buff.SetProperty(PROP_THUNDER_TIMEOUT, MAX_THUNDER_TIMEOUT);
        }

        var time = Math.Min(buff.GetProperty(PROP_TIME) + 1, MAX_TIME);
        buff.SetProperty(PROP_TIME, time);
        buff.SetProperty(PROP_LIGHT_MULTIPLIER, LevelLight.Gray(1 - time / (2f * MAX_TIME)));
    }
}
