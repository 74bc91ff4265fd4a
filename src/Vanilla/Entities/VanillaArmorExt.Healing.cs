/*
 * Heals an armor through the entity healing, and counts the amount for its owner.
 */
namespace Lumo.Vanilla.Entities;

public static partial class VanillaArmorExt
{
    public static HealOutput? HealSourced(this Armor armor, float amount, ILevelSourceReference? source) =>
        VanillaEntityExt.Heal(new HealInput(amount, armor.Owner, armor, source));

    /// <summary>Heals, and shows it.</summary>
    public static HealOutput? HealEffects(this Armor armor, float amount, ILevelSourceReference? source)
    {
        var output = armor.HealSourced(amount, source);
        // A null output fails the pattern and shows nothing; an amount of zero still passes.
        if (output is { RealAmount: >= 0 })
            armor.Owner.AddTickHealing(output.RealAmount);
        return output;
    }
}
