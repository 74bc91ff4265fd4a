namespace Lumo.Vanilla.GameContent.Buffs.Effects;

/// <summary>Ice: it does not dry up.</summary>
[AutoBuffDefinition(VanillaBuffNames.Effect.waterStainFrozen)]
public class WaterStainFrozenBuff : CountdownBuffDefinition
{
    public const float MAX_TIMEOUT_SECONDS = 40;

    public static readonly VanillaBuffPropertyMeta<int> PROP_TIMEOUT = new("timeout");

    public WaterStainFrozenBuff(string nsp, string name) : base(nsp, name, PROP_TIMEOUT) => AddModifier(new ColorModifier(
        EngineEntityProps.TINT, BlendOperator.One, BlendOperator.OneMinusSrcColor, new Color(0.75f, 0.75f, 0.75f), 0));

    protected override void Update(Buff buff, int remaining)
    {
        if (buff.GetEntity() is { } stain)
            stain.Timeout = stain.GetMaxTimeout();
        base.Update(buff, remaining);
    }

    public static int GetTimeout(Buff buff) => buff.GetProperty(PROP_TIMEOUT);
    public static void SetTimeout(Buff buff, int value) => buff.SetProperty(PROP_TIMEOUT, value);
    public static void ResetTimeout(Buff buff) => SetTimeout(buff, Ticks.FromSeconds(MAX_TIMEOUT_SECONDS));
}
