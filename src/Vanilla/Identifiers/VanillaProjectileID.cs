/*
 * Turns the constants of VanillaProjectileNames into identifiers in the built-in namespace. The
 * fields are filled once, when the class is initialised, and cannot be assigned again afterwards.
 * Code that needs a compile-time constant, as in an attribute or a case label, has to take the
 * name; other code can take the field. A new projectile needs its name there and a field here.
 */
namespace Lumo.Vanilla.Identifiers;

/// <summary>The shots of the base content.</summary>
public static class VanillaProjectileID
{
    /// <summary>
    /// The order of the fields does not matter: Get depends on its argument and the built-in
    /// namespace, not on another field of this class.
    /// </summary>
    public static readonly NamespaceID arrow = Get(VanillaProjectileNames.arrow);
    public static readonly NamespaceID mineTNTSeed = Get(VanillaProjectileNames.mineTNTSeed);
    public static readonly NamespaceID snowball = Get(VanillaProjectileNames.snowball);
    /// <summary>
    /// A larger shot has an identifier of its own, as largeArrow and fireworkBig do too. Code that
    /// checks for snowball does not thereby cover this one, so a rule meant for both sizes has to
    /// name both.
    /// </summary>
    public static readonly NamespaceID largeSnowball = Get(VanillaProjectileNames.largeSnowball);
    public static readonly NamespaceID flyingTnt = Get(VanillaProjectileNames.flyingTnt);
    public static readonly NamespaceID soulfireBall = Get(VanillaProjectileNames.soulfireBall);
    public static readonly NamespaceID spiceGas = Get(VanillaProjectileNames.spiceGas);
    public static readonly NamespaceID knife = Get(VanillaProjectileNames.knife);
    public static readonly NamespaceID bullet = Get(VanillaProjectileNames.bullet);
    public static readonly NamespaceID missile = Get(VanillaProjectileNames.missile);
    public static readonly NamespaceID largeArrow = Get(VanillaProjectileNames.largeArrow);
    public static readonly NamespaceID breakoutPearl = Get(VanillaProjectileNames.breakoutPearl);
    public static readonly NamespaceID spike = Get(VanillaProjectileNames.spike);
    public static readonly NamespaceID spikeBall = Get(VanillaProjectileNames.spikeBall);
    public static readonly NamespaceID parabot = Get(VanillaProjectileNames.parabot);
    /// <summary>
    /// Not the same as fireball or explosiveLargeFireball further down. Each is built from a
    /// separate name, so a rule for fiery shots has to list the ones it means.
    /// </summary>
    public static readonly NamespaceID fireCharge = Get(VanillaProjectileNames.fireCharge);
    public static readonly NamespaceID dart = Get(VanillaProjectileNames.dart);
    public static readonly NamespaceID poisonJavelin = Get(VanillaProjectileNames.poisonJavelin);
    public static readonly NamespaceID weaknessGas = Get(VanillaProjectileNames.weaknessGas);
    public static readonly NamespaceID woodenBall = Get(VanillaProjectileNames.woodenBall);
    public static readonly NamespaceID cobble = Get(VanillaProjectileNames.cobble);
    public static readonly NamespaceID boulder = Get(VanillaProjectileNames.boulder);
    public static readonly NamespaceID goldenBall = Get(VanillaProjectileNames.goldenBall);
    public static readonly NamespaceID diamondCaltrop = Get(VanillaProjectileNames.diamondCaltrop);
    public static readonly NamespaceID compellingOrb = Get(VanillaProjectileNames.compellingOrb);
    /// <summary>
    /// The bomb and the bullet of Daziz are two projectiles with separate names; the health bar and
    /// the music use "daziz" alone.
    /// </summary>
    public static readonly NamespaceID dazizMagicBomb = Get(VanillaProjectileNames.dazizMagicBomb);
    public static readonly NamespaceID dazizBullet = Get(VanillaProjectileNames.dazizBullet);
    public static readonly NamespaceID witherSkull = Get(VanillaProjectileNames.witherSkull);
    public static readonly NamespaceID crossbowBolt = Get(VanillaProjectileNames.crossbowBolt);
    public static readonly NamespaceID reflectionBullet = Get(VanillaProjectileNames.reflectionBullet);
    public static readonly NamespaceID note = Get(VanillaProjectileNames.note);
    public static readonly NamespaceID fireball = Get(VanillaProjectileNames.fireball);
    public static readonly NamespaceID iceBolt = Get(VanillaProjectileNames.iceBolt);
    public static readonly NamespaceID chargedBolt = Get(VanillaProjectileNames.chargedBolt);
    /// <summary>
    /// The three hellPlanet fields are separate identifiers with no link between them here, so code
    /// that treats them as a set has to name all three.
    /// </summary>
    public static readonly NamespaceID hellPlanetOtherworld = Get(VanillaProjectileNames.hellPlanetOtherworld);
    public static readonly NamespaceID hellPlanetEarth = Get(VanillaProjectileNames.hellPlanetEarth);
    public static readonly NamespaceID hellPlanetMoon = Get(VanillaProjectileNames.hellPlanetMoon);
    public static readonly NamespaceID shuriken = Get(VanillaProjectileNames.shuriken);
    public static readonly NamespaceID beaconMeteor = Get(VanillaProjectileNames.beaconMeteor);
    public static readonly NamespaceID firework = Get(VanillaProjectileNames.firework);
    public static readonly NamespaceID fireworkBig = Get(VanillaProjectileNames.fireworkBig);
    public static readonly NamespaceID fallingStar = Get(VanillaProjectileNames.fallingStar);
    public static readonly NamespaceID explosiveLargeFireball = Get(VanillaProjectileNames.explosiveLargeFireball);
    /// <summary>
    /// A third arrow beside arrow and largeArrow, again with its own identifier.
    /// </summary>
    public static readonly NamespaceID spectralArrow = Get(VanillaProjectileNames.spectralArrow);
    public static readonly NamespaceID flint = Get(VanillaProjectileNames.flint);
    public static readonly NamespaceID gravel = Get(VanillaProjectileNames.gravel);
    public static readonly NamespaceID lockedChestTrash = Get(VanillaProjectileNames.lockedChestTrash);
    public static readonly NamespaceID explosiveSoul = Get(VanillaProjectileNames.explosiveSoul);

    /// <summary>
    /// Builds a new identifier at each call and looks nothing up, so a misspelled name is not
    /// noticed here. Prefer the fields, where the compiler catches a wrong member name.
    /// </summary>
    public static NamespaceID Get(string name) => new(Global.BuiltinNamespace, name);
}
