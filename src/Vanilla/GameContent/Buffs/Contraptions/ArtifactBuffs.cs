/*
 * Defines buffs that change damage, speed, production or light by modifiers set up in the
 * constructor. The amounts are fixed, except for the black hole's, which is read from a property
 * that SetDamageMultiplier fills in from outside.
 */
namespace Lumo.Vanilla.GameContent.Buffs.Contraptions;

// What artifacts give to the player's contraptions.

[AutoBuffDefinition(VanillaBuffNames.Contraption.brokenLantern)]
public class BrokenLanternBuff : BuffDefinition
{
    public BrokenLanternBuff(string nsp, string name) : base(nsp, name)
    {
        // Light range is halved by a plain factor, the price for the two gains below.
        AddModifier(new Vector3Modifier(LogicEntityProps.LIGHT_RANGE, NumberOperator.Multiply, Vector3.One * 0.5f, 0));
        // AddMultiple takes an added share, here a quarter more; with Multiply, 0.25 would cut the
        // speed to a quarter.
        AddModifier(new FloatModifier(VanillaEntityProps.PRODUCE_SPEED, NumberOperator.AddMultiple, 0.25f, 0));
        AddModifier(new FloatModifier(VanillaEntityProps.ATTACK_SPEED, NumberOperator.AddMultiple, 0.25f, 0));
    }
}

[AutoBuffDefinition(VanillaBuffNames.Contraption.miracleMalletReplicaDamage)]
public class MiracleMalletReplicaDamageBuff : BuffDefinition
{
    /// <summary>
    /// An added share of 0.15, not a factor.
    /// </summary>
    public MiracleMalletReplicaDamageBuff(string nsp, string name) : base(nsp, name) =>
        AddModifier(new FloatModifier(VanillaEntityProps.DAMAGE, NumberOperator.AddMultiple, 0.15f, 0));
}

/// <summary>The emptier the player's hands, the stronger.</summary>
[AutoBuffDefinition(VanillaBuffNames.Contraption.bottledBlackholeDamage)]
public class BottledBlackholeDamageBuff : BuffDefinition
{
    public static readonly VanillaBuffPropertyMeta<float> PROP_DAMAGE_MULTIPLIER = new("damageMultiplier");

    /// <summary>
    /// The modifier reads the property, so a new value needs no new buff.
    /// </summary>
    public BottledBlackholeDamageBuff(string nsp, string name) : base(nsp, name) =>
        AddModifier(new FloatModifier(VanillaEntityProps.DAMAGE, NumberOperator.AddMultiple, PROP_DAMAGE_MULTIPLIER, 0));

    public static void SetDamageMultiplier(Buff buff, float value) => buff.SetProperty(PROP_DAMAGE_MULTIPLIER, value);
}

[AutoBuffDefinition(VanillaBuffNames.Contraption.darkMatterProduction)]
public class DarkMatterProductionBuff : BuffDefinition
{
    /// <summary>
    /// A plain factor: production speed 1 becomes 2.
    /// </summary>
    public DarkMatterProductionBuff(string nsp, string name) : base(nsp, name) =>
        AddModifier(new FloatModifier(VanillaEntityProps.PRODUCE_SPEED, NumberOperator.Multiply, 2, 0));
}

[AutoBuffDefinition(VanillaBuffNames.Contraption.eyeOfTheGiant)]
public class EyeOfTheGiantBuff : BuffDefinition
{
    public EyeOfTheGiantBuff(string nsp, string name) : base(nsp, name)
    {
        // Damage 20 becomes 50, but at half the attack speed, so 2.5 times 0.5 leaves 1.25 times
        // the damage over time.
        AddModifier(new FloatModifier(VanillaEntityProps.DAMAGE, NumberOperator.Multiply, 2.5f, 0));
        AddModifier(new FloatModifier(VanillaEntityProps.ATTACK_SPEED, NumberOperator.Multiply, 0.5f, 0));
    }
}
