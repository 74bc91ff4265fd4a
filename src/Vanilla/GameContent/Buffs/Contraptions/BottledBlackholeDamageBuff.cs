/*
 * Raises damage by a share kept in a property of the buff. SetDamageMultiplier changes that value,
 * and the modifier made in the constructor reads it from there.
 */
namespace Lumo.Vanilla.GameContent.Buffs.Contraptions;

/// <summary>The emptier the player's hands, the stronger.</summary>
[AutoBuffDefinition(VanillaBuffNames.Contraption.bottledBlackholeDamage)]
public class BottledBlackholeDamageBuff : BuffDefinition
{
    public static readonly VanillaBuffPropertyMeta<float> PROP_DAMAGE_MULTIPLIER = new("damageMultiplier");

    public BottledBlackholeDamageBuff(string nsp, string name) : base(nsp, name) =>
        AddModifier(new FloatModifier(VanillaEntityProps.DAMAGE, NumberOperator.AddMultiple, PROP_DAMAGE_MULTIPLIER, 0));

    public static void SetDamageMultiplier(Buff buff, float value) => buff.SetProperty(PROP_DAMAGE_MULTIPLIER, value);
}
