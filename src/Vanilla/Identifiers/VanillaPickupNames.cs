/*
 * Holds the pickup names as constants, from which VanillaPickupID builds its identifiers.
 */
namespace Lumo.Vanilla.Identifiers;

public static class VanillaPickupNames
{
    public const string redstone = "redstone";
    public const string gunpowder = "gunpowder";
    public const string furiousGunpowder = "furious_gunpowder";
    public const string emerald = "emerald";
    public const string ruby = "ruby";
    public const string sapphire = "sapphire";
    public const string diamond = "diamond";
    /// <summary>
    /// The word "pickup" belongs to the string here and in the three other names that end so;
    /// "starshard" goes without it.
    /// </summary>
    public const string clearPickup = "clear_pickup";
    public const string starshard = "starshard";
    public const string artifactPickup = "artifact_pickup";
    public const string blueprintPickup = "blueprint_pickup";
    public const string lockedChestPickup = "locked_chest_pickup";
}
