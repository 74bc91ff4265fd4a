/*
 * Lists the path strings of the artifacts, each the field's name in lower case with underscores
 * between words. VanillaArtifactID turns them into ids, and its GetUnlockID builds on the same
 * text, so changing a value here changes both the artifact's id and the id of its unlock.
 */
namespace Lumo.Vanilla.Identifiers;

/// <summary>
/// Constants are copied into the code that uses them at compile time, so an assembly built against
/// an old value keeps it until it is rebuilt.
/// </summary>
public static class VanillaArtifactNames
{
    public const string almanac = "almanac";
    public const string dreamKey = "dream_key";
    public const string theCreaturesHeart = "the_creatures_heart";
    public const string dreamButterfly = "dream_butterfly";
    public const string sweetSleepPillow = "sweet_sleep_pillow";
    public const string darkMatter = "dark_matter";
    public const string hoe = "hoe";
    public const string pagodaBranch = "pagoda_branch";
    public const string bottledBlackhole = "bottled_blackhole";
    public const string smartPhone = "smart_phone";
    public const string invertedMirror = "inverted_mirror";
    public const string miracleMalletReplica = "miracle_mallet_replica";
    public const string netherStar = "nether_star";
    public const string brokenLantern = "broken_lantern";
    public const string manipulativeTalismans = "manipulative_talismans";
    public const string greedyVacuum = "greedy_vacuum";
    public const string lightbomb = "lightbomb";
    public const string eyeOfTheGiant = "eye_of_the_giant";
    public const string ufoToy = "ufo_toy";
    public const string dowsingRods = "dowsing_rods";
    public const string sorcerersScroll = "sorcerers_scroll";
    public const string dragonTooth = "dragon_tooth";
    public const string controlRod = "control_rod";
    public const string ghostlyCart = "ghostly_cart";
    public const string censerOfForgotten = "censer_of_forgotten";
    public const string brokenLock = "broken_lock";
    public const string magmaStone = "magma_stone";
}
