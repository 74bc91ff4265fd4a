/*
 * Shows an armor's damage, as a share on its model and as a short flash by a buff.
 */
namespace Lumo.Vanilla.Entities;

public static partial class VanillaArmorExt
{
    public static void SetModelDamagePercent(this Armor armor) => armor.SetModelDamagePercent(armor.Health, armor.GetMaxHealth());
    /// <summary>
    /// The share grows with the damage: 30 of 100 health gives 0.7. A maximum of zero counts as
    /// undamaged and avoids the division.
    /// </summary>
    public static void SetModelDamagePercent(this Armor armor, float health, float maxHealth) =>
        armor.SetModelDamagePercent(maxHealth == 0 ? 0 : 1 - health / maxHealth);
    public static void SetModelDamagePercent(this Armor armor, float percent) => armor.SetModelProperty("DamagePercent", percent);

    /// <summary>Flashes after a hit.</summary>
    public static void DamageBlink(this Armor? armor)
    {
        // A flash that is still running is not stacked.
        if (armor is not null && !armor.HasBuff<ArmorDamageColorBuff>())
            armor.AddBuff<ArmorDamageColorBuff>();
    }
}
