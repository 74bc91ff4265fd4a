/*
 * Declares armor properties in the "armor" region, with extension methods that read them from an
 * Armor through GetProperty.
 */
namespace Lumo.Vanilla.Properties;

/// <summary>What the base content knows of armor.</summary>
[PropertyRegistryRegion("armor")]
public static class VanillaArmorProps
{
    /// <summary>Leaves no broken pieces behind.</summary>
    public static readonly PropertyMeta<bool> NO_DISCARD = new("noDiscard");
    /// <summary>
    /// Declared without a default, as is the death sound; both getters return a nullable ID, so
    /// callers must allow for null.
    /// </summary>
    public static readonly PropertyMeta<NamespaceID> HIT_SOUND = new("hitSound");
    public static readonly PropertyMeta<NamespaceID> DEATH_SOUND = new("deathSound");

    public static bool HasNoDiscard(this Armor armor) => armor.GetProperty(NO_DISCARD);
    public static NamespaceID? GetHitSound(this Armor armor) => armor.GetProperty(HIT_SOUND);
    public static NamespaceID? GetDeathSound(this Armor armor) => armor.GetProperty(DEATH_SOUND);
}
