/*
 * Builds the keys that tell apart the models hung on one target. A key says where a model hangs,
 * not which model it is: it is a plain identifier without the type that VanillaModelID adds, so
 * the two cannot be swapped even where their names agree.
 */
namespace Lumo.Vanilla.Identifiers;

/// <summary>The keys under which buffs hang models on their targets.</summary>
public static class VanillaModelKeys
{
    public static readonly NamespaceID shortCircuit = Get("short_circuit");
    public static readonly NamespaceID staticParticles = Get("static_particles");
    public static readonly NamespaceID dreamKeyShield = Get("dream_key_shield");
    public static readonly NamespaceID nocturnal = Get("nocturnal");
    public static readonly NamespaceID terrorParasitized = Get("terror_parasitized");
    public static readonly NamespaceID weaknessParticles = Get("weakness_particles");
    public static readonly NamespaceID dreamAlarm = Get("dream_alarm");
    public static readonly NamespaceID parabotInsected = Get("parabot_insected");
    public static readonly NamespaceID knockbackWave = Get("knockback_wave");
    public static readonly NamespaceID mindSwap = Get("mind_swap");
    public static readonly NamespaceID witherParticles = Get("wither_particles");
    public static readonly NamespaceID divineShield = Get("divine_shield");
    public static readonly NamespaceID vulnerable = Get("vulnerable");
    /// <summary>
    /// The names come from models of several types, here "grid" and elsewhere "icon" or "ui", but
    /// the keys hold no type, so each name must be unique in this list.
    /// </summary>
    public static readonly NamespaceID goldenGrid = Get("golden_grid");
    public static readonly NamespaceID glowingParticles = Get("glowing_particles");
    public static readonly NamespaceID gravelOnFace = Get("gravel_on_face");
    public static readonly NamespaceID candleCursed = Get("candle_cursed");
    public static readonly NamespaceID petrifiedFeet = Get("petrified_feet");
    public static readonly NamespaceID blueprintLock = Get("blueprint_lock");
    public static readonly NamespaceID brokenTile = Get("broken_tile");
    /// <summary>
    /// The key is "psychic_shackled", while the model list has "shackled"; key and model need not
    /// share a name.
    /// </summary>
    public static readonly NamespaceID psychicShackled = Get("psychic_shackled");
    public static readonly NamespaceID burning = Get("burning");

    public static NamespaceID Get(string name) => new(Global.BuiltinNamespace, name);
}
