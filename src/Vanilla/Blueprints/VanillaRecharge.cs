namespace Lumo.Vanilla.Blueprints;

/// <summary>How long a blueprint rests: at the start of a level, and after each use, in ticks.</summary>
public abstract class VanillaRecharge : RechargeDefinition
{
    protected VanillaRecharge(string nsp, string name, string displayName, int startMaxRecharge, int maxRecharge, int quality)
        : base(nsp, name)
    {
        SetProperty(EngineRechargeProps.START_MAX_RECHARGE, startMaxRecharge);
        SetProperty(EngineRechargeProps.MAX_RECHARGE, maxRecharge);
        SetProperty(EngineRechargeProps.QUALITY, quality);
        SetProperty(EngineRechargeProps.NAME, displayName);
    }
}
