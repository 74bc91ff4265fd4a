/*
 * Changes production, light, range, projectile or looks through modifiers and a model set up in
 * each constructor. None of these classes has a timer or an update, so the effects hold for as
 * long as the buff stays on its bearer.
 */
namespace Lumo.Vanilla.GameContent.Buffs.Contraptions;

// What these do stands in their modifiers; their contraptions add and remove them.

[AutoBuffDefinition(VanillaBuffNames.Contraption.moonlightSensorEvoked)]
public class MoonlightSensorEvokedBuff : BuffDefinition
{
    /// <summary>
    /// Adds 240 on each axis, and is public so that other code can read the same figure.
    /// </summary>
    public static readonly Vector3 LIGHT_RANGE_ADDITION = Vector3.One * 240;

    public MoonlightSensorEvokedBuff(string nsp, string name) : base(nsp, name)
    {
        AddModifier(new FloatModifier(VanillaEntityProps.PRODUCE_SPEED, NumberOperator.Multiply, 2, 0));
        // The flag goes with the range below: one makes the bearer a light source, the other says
        // how far it shines.
        AddModifier(new BooleanModifier(LogicEntityProps.IS_LIGHT_SOURCE, true, 0));
        AddModifier(new Vector3Modifier(LogicEntityProps.LIGHT_RANGE, NumberOperator.Add, LIGHT_RANGE_ADDITION, 0));
    }
}

/// <summary>Still warming up.</summary>
[AutoBuffDefinition(VanillaBuffNames.Contraption.moonlightSensorLaunching)]
public class MoonlightSensorLaunchingBuff : BuffDefinition
{
    /// <summary>
    /// Five eighths of normal production speed. Together with the doubling of the evoked buff it
    /// would come to 2 * 0.625 = 1.25.
    /// </summary>
    public MoonlightSensorLaunchingBuff(string nsp, string name) : base(nsp, name) =>
        AddModifier(new FloatModifier(VanillaEntityProps.PRODUCE_SPEED, NumberOperator.Multiply, 0.625f, 0));
}

[AutoBuffDefinition(VanillaBuffNames.Contraption.tntCharged)]
public class TNTChargedBuff : BuffDefinition
{
    /// <summary>
    /// Alters no property: the charge shows as static particles, and the buff itself serves as the
    /// mark.
    /// </summary>
    public TNTChargedBuff(string nsp, string name) : base(nsp, name) =>
        AddModelInsertion(LogicModelHelper.ANCHOR_CENTER, VanillaModelKeys.staticParticles, VanillaModelID.staticParticles);
}

[AutoBuffDefinition(VanillaBuffNames.Contraption.vortexHopperEvoked)]
public class VortexHopperEvokedBuff : BuffDefinition
{
    /// <summary>
    /// A factor, so it scales with the bearer's own range: 100 becomes 300.
    /// </summary>
    public VortexHopperEvokedBuff(string nsp, string name) : base(nsp, name) =>
        AddModifier(new FloatModifier(VanillaEntityProps.RANGE, NumberOperator.Multiply, 3, 0));
}

[AutoBuffDefinition(VanillaBuffNames.Contraption.fireworkDispenserEvoked)]
public class FireworkDispenserEvokedBuff : BuffDefinition
{
    public FireworkDispenserEvokedBuff(string nsp, string name) : base(nsp, name)
    {
        AddModifier(new FloatModifier(VanillaEntityProps.RANGE, NumberOperator.Add, 80, 0));
        // Set replaces the projectile outright, whatever the dispenser would otherwise fire, while
        // the range above is merely extended by 80.
        AddModifier(new NamespaceIDModifier(VanillaEntityProps.PROJECTILE_ID, SetOperator.Set, VanillaProjectileID.fireworkBig, 0));
    }
}

[AutoBuffDefinition(VanillaBuffNames.Contraption.hfpdUpgraded)]
public class HFPDUpgradedBuff : BuffDefinition
{
    public static readonly Vector3 LIGHT_RANGE_ADDITION = Vector3.One * 80;

    public HFPDUpgradedBuff(string nsp, string name) : base(nsp, name)
    {
        // Added rather than multiplied, the range below works even for a bearer whose own light
        // range is zero, which would then get 80 on each axis.
        AddModifier(new BooleanModifier(LogicEntityProps.IS_LIGHT_SOURCE, true, 0));
        AddModifier(new Vector3Modifier(LogicEntityProps.LIGHT_RANGE, NumberOperator.Add, LIGHT_RANGE_ADDITION, 0));
    }
}
