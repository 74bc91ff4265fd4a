/*
 * Names the traits a hit can carry, as IDs in the built-in namespace. The strings are written here
 * directly instead of in a separate class of names, with upper case for the field and lower case
 * for the text: FALL_DAMAGE becomes "fall_damage". The class only identifies the effects; what one
 * of them does is decided by the code that looks for its ID.
 */
namespace Lumo.Vanilla.Identifiers;

/// <summary>What is special about a hit. Whoever deals it adds these, and the damage rules read them.</summary>
public static class VanillaDamageEffects
{
    /// <summary>
    /// Effects are separate IDs and not bits of a number, so they cannot be merged with an or
    /// operator; a hit that both burns and strikes needs FIRE and IMPACT side by side.
    /// </summary>
    public static readonly NamespaceID DAMAGE_BOTH_ARMOR_AND_BODY = Get("damage_both_armor_and_body");
    public static readonly NamespaceID DAMAGE_BODY_AFTER_ARMOR_BROKEN = Get("damage_body_after_armor_broken");
    public static readonly NamespaceID IGNORE_ARMOR = Get("ignore_armor");
    public static readonly NamespaceID IMPACT = Get("impact");
    public static readonly NamespaceID FIRE = Get("fire");
    public static readonly NamespaceID SLICE = Get("slice");
    public static readonly NamespaceID EXPLOSION = Get("explosion");
    public static readonly NamespaceID ICE = Get("ice");
    public static readonly NamespaceID LIGHTNING = Get("lightning");
    public static readonly NamespaceID LIGHT = Get("light");
    public static readonly NamespaceID PROJECTILE = Get("projectile");
    public static readonly NamespaceID FALL_DAMAGE = Get("fall_damage");
    public static readonly NamespaceID GRIND = Get("grind");
    public static readonly NamespaceID WHACK = Get("whack");
    public static readonly NamespaceID GOLD = Get("gold");
    public static readonly NamespaceID ENEMY_MELEE = Get("enemy_melee");
    public static readonly NamespaceID GROUND_SPIKES = Get("ground_spikes");
    public static readonly NamespaceID MUTE = Get("mute");
    public static readonly NamespaceID TINY = Get("tiny");
    public static readonly NamespaceID SLOW = Get("slow");
    public static readonly NamespaceID SELF_DAMAGE = Get("self_damage");
    public static readonly NamespaceID TRANSFERRED = Get("transferred");
    public static readonly NamespaceID NO_DAMAGE_BLINK = Get("no_damage_blink");
    public static readonly NamespaceID BYPASS_BOSS_ARMOR = Get("bypass_boss_armor");
    public static readonly NamespaceID SACRIFICE = Get("sacrifice");
    public static readonly NamespaceID OUT_OF_BOUND = Get("out_of_bound");
    public static readonly NamespaceID DROWN = Get("drown");
    /// <summary>
    /// A different ID from FALL_DAMAGE, "fall_off" against "fall_damage", so code that tests for
    /// one does not match the other.
    /// </summary>
    public static readonly NamespaceID FALL_OFF = Get("fall_off");
    public static readonly NamespaceID PICKAXE = Get("pickaxe");
    public static readonly NamespaceID INSTA_KILL = Get("insta_kill");
    public static readonly NamespaceID REMOVE_ON_DEATH = Get("remove_on_death");
    public static readonly NamespaceID NO_DEATH_EFFECTS = Get("no_death_effects");
    public static readonly NamespaceID NO_NEUTRALIZE = Get("no_neutralize");
    public static readonly NamespaceID NO_BROKEN_LOCK = Get("no_broken_lock");
    public static readonly NamespaceID NO_REVIVAL = Get("no_revival");

    /// <summary>
    /// Runs during the initialisation of the fields above, so Global.BuiltinNamespace must already
    /// have its value by then.
    /// </summary>
    public static NamespaceID Get(string name) => new(Global.BuiltinNamespace, name);
}
