/*
 * Gathers small seed pack buffs that each change one property through a modifier and have no
 * update of their own. Two add a stored amount to the cost, one speeds up recharging, and one
 * disables the pack for the tutorial.
 */
namespace Lumo.Vanilla.GameContent.Buffs.SeedPacks;

/// <summary>Changes what a blueprint costs. Who gives the buff writes the amount.</summary>
[AutoBuffDefinition(VanillaBuffNames.SeedPack.theCreaturesHeartReduceCost)]
public class TheCreaturesHeartReduceCostBuff : BuffDefinition
{
    /// <summary>
    /// Added, not subtracted, whatever the stored name says: -25 turns a cost of 100 into 75.
    /// </summary>
    public static readonly VanillaBuffPropertyMeta<float> PROP_ADDITION = new("Reduction");

    public TheCreaturesHeartReduceCostBuff(string nsp, string name) : base(nsp, name) =>
        AddModifier(new FloatModifier(EngineSeedProps.COST, NumberOperator.Add, PROP_ADDITION, 0));
}

/// <summary>
/// Adds the stored amount to the cost, so a positive one makes the blueprint dearer.
/// </summary>
[AutoBuffDefinition(VanillaBuffNames.SeedPack.upgradeEndlessCost)]
public class UpgradeEndlessCostBuff : BuffDefinition
{
    public static readonly VanillaBuffPropertyMeta<float> PROP_ADDITION = new("Reduction");

    public UpgradeEndlessCostBuff(string nsp, string name) : base(nsp, name) =>
        AddModifier(new FloatModifier(EngineSeedProps.COST, NumberOperator.Add, PROP_ADDITION, 0));
}

/// <summary>
/// Recharge runs at one and a half times its speed.
/// </summary>
[AutoBuffDefinition(VanillaBuffNames.SeedPack.controlRodRecharge)]
public class ControlRodRechargeBuff : BuffDefinition
{
    public ControlRodRechargeBuff(string nsp, string name) : base(nsp, name) =>
        AddModifier(new FloatModifier(EngineSeedProps.RECHARGE_SPEED, NumberOperator.Multiply, 1.5f, 0));
}

/// <summary>
/// Sets the tutorial error as the reason the pack is disabled.
/// </summary>
[AutoBuffDefinition(VanillaBuffNames.SeedPack.tutorialDisable)]
public class TutorialDisableBuff : BuffDefinition
{
    public TutorialDisableBuff(string nsp, string name) : base(nsp, name) =>
        AddModifier(new NamespaceIDModifier(EngineSeedProps.DISABLE_ID, SetOperator.Set, VanillaBlueprintErrors.tutorial, 0));
}
