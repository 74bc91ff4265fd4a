/*
 * Pairs each constant of VanillaArtifactNames with the built-in namespace to give ready-made
 * artifact ids, and derives unlock ids from such ids. GetUnlockID keeps the namespace of the id it
 * is given instead of forcing the built-in one, so an artifact from another namespace gets its
 * unlock in that same namespace. For dreamKey, whose path is "dream_key", the result has the
 * built-in namespace and the path "artifact.dream_key".
 */
namespace Lumo.Vanilla.Identifiers;

/// <summary>The artifacts of the base content.</summary>
public static class VanillaArtifactID
{
    /// <summary>
    /// The initialiser runs once, so later reads return the stored id instead of building another.
    /// </summary>
    public static readonly NamespaceID almanac = Get(VanillaArtifactNames.almanac);
    public static readonly NamespaceID dreamKey = Get(VanillaArtifactNames.dreamKey);
    public static readonly NamespaceID theCreaturesHeart = Get(VanillaArtifactNames.theCreaturesHeart);
    public static readonly NamespaceID dreamButterfly = Get(VanillaArtifactNames.dreamButterfly);
    public static readonly NamespaceID sweetSleepPillow = Get(VanillaArtifactNames.sweetSleepPillow);
    public static readonly NamespaceID darkMatter = Get(VanillaArtifactNames.darkMatter);
    public static readonly NamespaceID hoe = Get(VanillaArtifactNames.hoe);
    public static readonly NamespaceID pagodaBranch = Get(VanillaArtifactNames.pagodaBranch);
    public static readonly NamespaceID bottledBlackhole = Get(VanillaArtifactNames.bottledBlackhole);
    public static readonly NamespaceID smartPhone = Get(VanillaArtifactNames.smartPhone);
    public static readonly NamespaceID invertedMirror = Get(VanillaArtifactNames.invertedMirror);
    public static readonly NamespaceID miracleMalletReplica = Get(VanillaArtifactNames.miracleMalletReplica);
    public static readonly NamespaceID netherStar = Get(VanillaArtifactNames.netherStar);
    public static readonly NamespaceID brokenLantern = Get(VanillaArtifactNames.brokenLantern);
    public static readonly NamespaceID manipulativeTalismans = Get(VanillaArtifactNames.manipulativeTalismans);
    public static readonly NamespaceID greedyVacuum = Get(VanillaArtifactNames.greedyVacuum);
    public static readonly NamespaceID lightbomb = Get(VanillaArtifactNames.lightbomb);
    public static readonly NamespaceID eyeOfTheGiant = Get(VanillaArtifactNames.eyeOfTheGiant);
    public static readonly NamespaceID ufoToy = Get(VanillaArtifactNames.ufoToy);
    public static readonly NamespaceID dowsingRods = Get(VanillaArtifactNames.dowsingRods);
    public static readonly NamespaceID sorcerersScroll = Get(VanillaArtifactNames.sorcerersScroll);
    /// <summary>
    /// Has the same namespace and path as VanillaBuffID.Entity.dragonTooth, so nothing in those two
    /// parts tells an artifact from a buff; the place where the id is used must do that.
    /// </summary>
    public static readonly NamespaceID dragonTooth = Get(VanillaArtifactNames.dragonTooth);
    public static readonly NamespaceID controlRod = Get(VanillaArtifactNames.controlRod);
    public static readonly NamespaceID ghostlyCart = Get(VanillaArtifactNames.ghostlyCart);
    public static readonly NamespaceID censerOfForgotten = Get(VanillaArtifactNames.censerOfForgotten);
    public static readonly NamespaceID brokenLock = Get(VanillaArtifactNames.brokenLock);
    public static readonly NamespaceID magmaStone = Get(VanillaArtifactNames.magmaStone);

    /// <summary>The unlock that lets the player carry the artifact.</summary>
    public static NamespaceID GetUnlockID(NamespaceID artifactID) => new(artifactID.SpaceName, "artifact." + artifactID.Path);
    /// <summary>
    /// Adds no prefix, unlike GetUnlockID: Get("hoe") has the path "hoe", not "artifact.hoe".
    /// </summary>
    public static NamespaceID Get(string name) => new(Global.BuiltinNamespace, name);
}
