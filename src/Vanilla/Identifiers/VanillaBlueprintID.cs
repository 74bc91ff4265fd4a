/*
 * Builds blueprint ids under Global.BuiltinNamespace, with the path written straight into each Get
 * call instead of taken from a separate class of names. The four ufo fields repeat the paths of
 * the four undeadFlyingObject fields, so either set of names leads to the same blueprints.
 */
namespace Lumo.Vanilla.Identifiers;

/// <summary>Blueprints that are not simply an entity's own.</summary>
public static class VanillaBlueprintID
{
    public static readonly NamespaceID returnPearl = Get("return_pearl");
    public static readonly NamespaceID lengthenBoard = Get("lengthen_board");
    public static readonly NamespaceID addPearl = Get("add_pearl");
    public static readonly NamespaceID heavyWeaponFlashbang = Get("heavy_weapon_flashbang");
    public static readonly NamespaceID heavyWeaponNuke = Get("heavy_weapon_nuke");
    public static readonly NamespaceID heavyWeaponSpread = Get("heavy_weapon_spread");
    public static readonly NamespaceID heavyWeaponRapid = Get("heavy_weapon_rapid");
    public static readonly NamespaceID skeletonMageFire = Get("skeleton_mage_fire");
    public static readonly NamespaceID skeletonMageFrost = Get("skeleton_mage_frost");
    public static readonly NamespaceID skeletonMageLightning = Get("skeleton_mage_lightning");
    public static readonly NamespaceID undeadFlyingObjectRed = Get("undead_flying_object_red");
    public static readonly NamespaceID undeadFlyingObjectGreen = Get("undead_flying_object_green");
    public static readonly NamespaceID undeadFlyingObjectBlue = Get("undead_flying_object_blue");
    public static readonly NamespaceID undeadFlyingObjectRainbow = Get("undead_flying_object_rainbow");
    /// <summary>
    /// Same path as undeadFlyingObjectRed, though built by its own Get call. The two literals must
    /// change together, or the short and the long name would point to different blueprints; the
    /// same holds for green, blue and rainbow.
    /// </summary>
    public static readonly NamespaceID ufoRed = Get("undead_flying_object_red");
    public static readonly NamespaceID ufoGreen = Get("undead_flying_object_green");
    public static readonly NamespaceID ufoBlue = Get("undead_flying_object_blue");
    public static readonly NamespaceID ufoRainbow = Get("undead_flying_object_rainbow");

    public static NamespaceID Get(string name) => new(Global.BuiltinNamespace, name);
}
