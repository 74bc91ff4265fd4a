/*
 * Scales a projectile's damage, range and size by three multipliers stored on the buff. The
 * constructor ties them to the entity's properties, and the setters fill them in. No starting
 * values are written here, so whoever gives the buff sets all three.
 */
namespace Lumo.Vanilla.GameContent.Buffs.Projectiles;

/// <summary>A fireball grown while it was held.</summary>
[AutoBuffDefinition(VanillaBuffNames.Projectile.ghastFireCharge)]
public class GhastFireChargeBuff : BuffDefinition
{
    public static readonly VanillaBuffPropertyMeta<float> PROP_DAMAGE_MULTIPLIER = new("damageMultiplier");
    public static readonly VanillaBuffPropertyMeta<float> PROP_RANGE_MULTIPLIER = new("rangeMultiplier");
    public static readonly VanillaBuffPropertyMeta<Vector3> PROP_SCALE_MULTIPLIER = new("scaleMultiplier");

    public GhastFireChargeBuff(string nsp, string name) : base(nsp, name)
    {
        AddModifier(new FloatModifier(VanillaEntityProps.DAMAGE, NumberOperator.Multiply, PROP_DAMAGE_MULTIPLIER, 0));
        AddModifier(new FloatModifier(VanillaEntityProps.RANGE, NumberOperator.Multiply, PROP_RANGE_MULTIPLIER, 0));
        // Real and displayed scale read the same property, so the fireball's look grows in step
        // with its size; a multiplier of 1.5 on each axis makes both half as large again.
        AddModifier(new Vector3Modifier(EngineEntityProps.SCALE, NumberOperator.Multiply, PROP_SCALE_MULTIPLIER, 0));
        AddModifier(new Vector3Modifier(EngineEntityProps.DISPLAY_SCALE, NumberOperator.Multiply, PROP_SCALE_MULTIPLIER, 0));
    }

    public static void SetDamageMultiplier(Buff buff, float value) => buff.SetProperty(PROP_DAMAGE_MULTIPLIER, value);
    public static void SetRangeMultiplier(Buff buff, float value) => buff.SetProperty(PROP_RANGE_MULTIPLIER, value);
    public static void SetScaleMultiplier(Buff buff, Vector3 value) => buff.SetProperty(PROP_SCALE_MULTIPLIER, value);
}
