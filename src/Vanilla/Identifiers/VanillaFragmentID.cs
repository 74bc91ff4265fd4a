/*
 * Identifies the looks of fragments by ID, with the strings written in place and joined to the
 * built-in namespace by Get. Underscores separate the words, so skywardBeaconNight becomes
 * "skyward_beacon_night", and data that refers to a look has to use that form.
 */
namespace Lumo.Vanilla.Identifiers;

/// <summary>How fragments look.</summary>
public static class VanillaFragmentID
{
    public static readonly NamespaceID furnace = Get("furnace");
    public static readonly NamespaceID obsidianArmor = Get("obsidian_armor");
    public static readonly NamespaceID reflectiveBarrier = Get("reflective_barrier");
    public static readonly NamespaceID hellfireCursed = Get("hellfire_cursed");
    public static readonly NamespaceID divineShield = Get("divine_shield");
    public static readonly NamespaceID cannon = Get("cannon");
    public static readonly NamespaceID skywardBeaconNight = Get("skyward_beacon_night");
    public static readonly NamespaceID gravelpult = Get("gravelpult");
    public static readonly NamespaceID woodenDropper = Get("wooden_dropper");

    public static NamespaceID Get(string name) => new(Global.BuiltinNamespace, name);
}
