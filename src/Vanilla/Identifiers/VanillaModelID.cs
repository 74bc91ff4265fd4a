/*
 * Builds model identifiers from a namespace, a name and a type such as "entity", "held" or "icon",
 * with EngineModelID.ToModelID joining the type to the rest. The fixed models go through Get,
 * which supplies the built-in namespace. GetStarshardHeldItem takes the namespace of the area
 * instead, so an area from other content leads to a model in its own namespace; an area with the
 * path "dream" asks for "starshard.dream" of type "held".
 */
namespace Lumo.Vanilla.Identifiers;

/// <summary>Models that the rules name.</summary>
public static class VanillaModelID
{
    /// <summary>
    /// The type has to match the one under which the model is known, since it is part of what
    /// ToModelID receives; the same name with another type is another request.
    /// </summary>
    public static readonly NamespaceID gridPlaceHolder = Get("grid_placeholder", "grid");
    public static readonly NamespaceID goldenGrid = Get("golden_grid", "grid");
    public static readonly NamespaceID brokenTile = Get("broken_tile", "grid");
    public static readonly NamespaceID zombie = Get("zombie", "entity");
    public static readonly NamespaceID moneyChest = Get("money_chest", "entity");
    public static readonly NamespaceID blueprintPickup = Get("blueprint_pickup", "entity");
    public static readonly NamespaceID mapPickup = Get("map_pickup", "entity");
    public static readonly NamespaceID emerald = Get("emerald", "entity");
    public static readonly NamespaceID ruby = Get("ruby", "entity");
    public static readonly NamespaceID sapphire = Get("sapphire", "entity");
    public static readonly NamespaceID diamond = Get("diamond", "entity");
    public static readonly NamespaceID pistonPalm = Get("piston_palm", "entity");
    public static readonly NamespaceID dullahanMain = Get("dullahan_main", "entity");
    public static readonly NamespaceID boatItem = Get("boat_item", "armor");
    /// <summary>
    /// Here the field name carries the "HeldItem" part and the string does not: the type "held"
    /// already says it.
    /// </summary>
    public static readonly NamespaceID pickaxeHeldItem = Get("pickaxe", "held");
    public static readonly NamespaceID triggerHeldItem = Get("trigger", "held");
    public static readonly NamespaceID swordHeldItem = Get("sword", "held");
    /// <summary>
    /// Follows the pattern of GetStarshardHeldItem, with "default" in the place of the area path.
    /// </summary>
    public static readonly NamespaceID defaultStartShardHeldItem = Get("starshard.default", "held");
    public static readonly NamespaceID targetHeldItem = Get("target", "held");
    public static readonly NamespaceID combatHeldItem = Get("combat", "held");
    /// <summary>
    /// Made from the same name and type as combatHeldItem, so a renamed model has to be changed in
    /// both fields.
    /// </summary>
    public static readonly NamespaceID combat = Get("combat", "held");
    public static readonly NamespaceID shortCircuit = Get("short_circuit", "icon");
    public static readonly NamespaceID nocturnal = Get("nocturnal", "icon");
    public static readonly NamespaceID staticParticles = Get("static_particles", "icon");
    public static readonly NamespaceID dreamKeyShield = Get("dream_key_shield", "icon");
    public static readonly NamespaceID terrorParasitized = Get("terror_parasitized", "icon");
    public static readonly NamespaceID weaknessParticles = Get("weakness_particles", "icon");
    public static readonly NamespaceID witherParticles = Get("wither_particles", "icon");
    public static readonly NamespaceID dreamAlarm = Get("dream_alarm", "icon");
    public static readonly NamespaceID parabotInsected = Get("parabot_insected", "icon");
    public static readonly NamespaceID knockbackWave = Get("knockback_wave", "icon");
    public static readonly NamespaceID divineShield = Get("divine_shield", "icon");
    public static readonly NamespaceID vulnerable = Get("vulnerable", "icon");
    public static readonly NamespaceID glowingParticles = Get("glowing_particles", "icon");
    public static readonly NamespaceID gravelOnFace = Get("gravel_on_face", "icon");
    public static readonly NamespaceID candleCursed = Get("candle_cursed", "icon");
    public static readonly NamespaceID petrifiedFeet = Get("petrified_feet", "icon");
    public static readonly NamespaceID shackled = Get("shackled", "icon");
    public static readonly NamespaceID burning = Get("burning", "icon");
    public static readonly NamespaceID mindSwap = Get("mind_swap", "ui");
    public static readonly NamespaceID blueprintLock = Get("blueprint_lock", "ui");

    /// <summary>The starshard in hand, as it looks in an area.</summary>
    public static NamespaceID GetStarshardHeldItem(NamespaceID areaID) =>
        EngineModelID.ToModelID(new(areaID.SpaceName, "starshard." + areaID.Path), "held");
    /// <summary>
    /// Always uses the built-in namespace, so it cannot name a model of other content.
    /// </summary>
    public static NamespaceID Get(string name, string type) => EngineModelID.ToModelID(new(Global.BuiltinNamespace, name), type);
}
