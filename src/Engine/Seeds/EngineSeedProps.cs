namespace Lumo.Engine.Seeds;

/// <summary>The values of cards. A pack's own win over those of its definition.</summary>
[PropertyRegistryRegion("seed")]
public static class EngineSeedProps
{
    public static readonly PropertyMeta<NamespaceID> RECHARGE_ID = new("rechargeId");
    public static readonly PropertyMeta<float> COST = new("cost");
    /// <summary>How much recharge a tick adds.</summary>
    public static readonly PropertyMeta<float> RECHARGE_SPEED = new("rechargeSpeed");
    public static readonly PropertyMeta<float> RECHARGE = new("recharge");
    /// <summary>The pack has not been charged yet in this level.</summary>
    public static readonly PropertyMeta<bool> IS_START_RECHARGE = new("isStartRecharge");
    /// <summary>Why the pack cannot be used; null when it can.</summary>
    public static readonly PropertyMeta<NamespaceID> DISABLE_ID = new("disableID");
    /// <summary>The entry of the conveyor's pool that the pack was drawn for.</summary>
    public static readonly PropertyMeta<NamespaceID> DRAWN_CONVEYOR_SEED = new("drawnConveyorSeed");

    public static NamespaceID? GetRechargeID(this SeedPack seed) => seed.GetProperty(RECHARGE_ID);
    public static NamespaceID? GetRechargeID(this SeedDefinition definition) => definition.GetProperty(RECHARGE_ID);
    public static float GetCost(this SeedDefinition definition) => definition.GetProperty(COST);
    public static float GetRechargeSpeed(this SeedPack seed) => seed.GetProperty(RECHARGE_SPEED);

    public static float GetRecharge(this SeedPack seed) => seed.GetProperty(RECHARGE);
    public static void SetRecharge(this SeedPack seed, float value) => seed.SetProperty(RECHARGE, value);
    public static void AddRecharge(this SeedPack seed, float value) => seed.SetRecharge(seed.GetRecharge() + value);
    public static void ResetRecharge(this SeedPack seed) => seed.SetRecharge(0);
    public static void FullRecharge(this SeedPack seed) => seed.SetRecharge(seed.GetMaxRecharge());
    public static bool IsCharged(this SeedPack seed) => seed.GetRecharge() >= seed.GetMaxRecharge();

    /// <summary>What the pack needs now, in its first recharge or in a later one.</summary>
    public static int GetMaxRecharge(this SeedPack seed) =>
        seed.IsStartRecharge() ? seed.GetStartMaxRecharge() : seed.GetUsedMaxRecharge();

    public static bool IsStartRecharge(this SeedPack seed) => seed.GetProperty(IS_START_RECHARGE);
    public static void SetStartRecharge(this SeedPack seed, bool value) => seed.SetProperty(IS_START_RECHARGE, value);

    public static bool IsDisabled(this SeedPack seed) => NamespaceID.IsValid(seed.GetDisableID());
    public static NamespaceID? GetDisableID(this SeedPack seed) => seed.GetProperty(DISABLE_ID);

    public static NamespaceID? GetDrawnConveyorSeed(this SeedPack seed) => seed.GetProperty(DRAWN_CONVEYOR_SEED);
    public static void SetDrawnConveyorSeed(this SeedPack seed, NamespaceID? value) => seed.SetProperty(DRAWN_CONVEYOR_SEED, value);
}
