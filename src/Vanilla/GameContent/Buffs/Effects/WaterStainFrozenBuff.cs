namespace Lumo.Vanilla.GameContent.Buffs.Effects;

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
