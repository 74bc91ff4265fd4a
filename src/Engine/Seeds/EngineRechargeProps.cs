namespace Lumo.Engine.Seeds;

/// <summary>The values of recharge definitions.</summary>
[PropertyRegistryRegion("recharge")]
public static class EngineRechargeProps
{
    /// <summary>Ticks before the first use in a level.</summary>
    public static readonly PropertyMeta<int> START_MAX_RECHARGE = new("startMaxRecharge");
    /// <summary>Ticks after each use.</summary>
    public static readonly PropertyMeta<int> MAX_RECHARGE = new("maxRecharge");
    /// <summary>The longer the recharge, the higher.</summary>
    public static readonly PropertyMeta<int> QUALITY = new("quality");
    public static readonly PropertyMeta<string> NAME = new("name");

    public static int GetStartMaxRecharge(this RechargeDefinition definition) => definition.GetProperty(START_MAX_RECHARGE);
    public static int GetMaxRecharge(this RechargeDefinition definition) => definition.GetProperty(MAX_RECHARGE);
    public static int GetQuality(this RechargeDefinition definition) => definition.GetProperty(QUALITY);
    public static string? GetName(this RechargeDefinition definition) => definition.GetProperty(NAME);
}
