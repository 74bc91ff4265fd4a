/*
 * Turns the constants of VanillaPickupNames into identifiers in the built-in namespace, once, when
 * the class is initialised. The fields are not compile-time constants, so attributes and case
 * labels have to use the names instead.
 */
namespace Lumo.Vanilla.Identifiers;

/// <summary>The pickups of the base content.</summary>
public static class VanillaPickupID
{
    public static readonly NamespaceID redstone = Get(VanillaPickupNames.redstone);
    public static readonly NamespaceID gunpowder = Get(VanillaPickupNames.gunpowder);
    public static readonly NamespaceID furiousGunpowder = Get(VanillaPickupNames.furiousGunpowder);
    public static readonly NamespaceID emerald = Get(VanillaPickupNames.emerald);
    public static readonly NamespaceID ruby = Get(VanillaPickupNames.ruby);
    public static readonly NamespaceID sapphire = Get(VanillaPickupNames.sapphire);
    /// <summary>
    /// The shell "diamond" has the same namespace and name. Nothing in the identifier says that
    /// this one is a pickup; the place where it is used has to tell.
    /// </summary>
    public static readonly NamespaceID diamond = Get(VanillaPickupNames.diamond);
    public static readonly NamespaceID clearPickup = Get(VanillaPickupNames.clearPickup);
    public static readonly NamespaceID starshard = Get(VanillaPickupNames.starshard);
    public static readonly NamespaceID artifactPickup = Get(VanillaPickupNames.artifactPickup);
    public static readonly NamespaceID blueprintPickup = Get(VanillaPickupNames.blueprintPickup);
    public static readonly NamespaceID lockedChestPickup = Get(VanillaPickupNames.lockedChestPickup);

    public static NamespaceID Get(string name) => new(Global.BuiltinNamespace, name);
}
