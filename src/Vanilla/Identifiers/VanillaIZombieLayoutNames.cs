/*
 * Gives the names of I, Zombie layouts as compile-time strings, so that they can stand in
 * attributes and case labels, where C# accepts only constants. The strings carry no namespace;
 * code that needs a full identifier has to add one. A constant is copied into the assemblies that
 * use it, so after changing a string those must be rebuilt too.
 */
namespace Lumo.Vanilla.Identifiers;

public static class VanillaIZombieLayoutNames
{
    /// <summary>
    /// The digit follows the last word without an underscore, as in "tolvane5".
    /// </summary>
    public const string dispenserPunchton4 = "dispenser_punchton4";
    public const string highAndLow4 = "high_and_low4";
    public const string tolvane5 = "tolvane5";
    public const string puzzleIZombie = "puzzle_i_zombie";
    public const string puzzleISkeleton = "puzzle_i_skeleton";
    public const string puzzleCanYouPassIt = "puzzle_can_you_pass_it";
    public const string puzzleAbsoluteDefense = "puzzle_absolute_defense";
    public const string puzzleDeadBalloon = "puzzle_dead_balloon";
    public const string puzzleUnbreakable = "puzzle_unbreakable";
    public const string puzzleMineclear = "puzzle_mineclear";
    public const string puzzleFireInTheHole = "puzzle_fire_in_the_hole";
    public const string puzzleAllYourObservesAreBelongToUs = "puzzle_all_your_observes_are_belong_to_us";
    public const string puzzleQuillfen = "puzzle_quillfen";
    public const string puzzleImInChargeNow = "puzzle_im_in_charge_now";
    public const string puzzleBreakApart = "puzzle_break_apart";
    public const string puzzleCatzomware = "puzzle_catzomware";
    public const string izeComposite = "ize_composite";
    public const string izeControl = "ize_control";
    public const string izeInstakill = "ize_instakill";
    public const string izeDispensers = "ize_dispensers";
    public const string izeExplosives = "ize_explosives";
    public const string izeSpikes = "ize_spikes";
    public const string izeFire = "ize_fire";
    public const string izeAwards = "ize_awards";
    public const string izeError = "ize_error";
    /// <summary>
    /// Six endings, such as "composite" and "fire", occur in both series, so only the prefix "ize_"
    /// or "ize2_" tells those layouts apart.
    /// </summary>
    public const string ize2Composite = "ize2_composite";
    public const string ize2Control = "ize2_control";
    public const string ize2Impale = "ize2_impale";
    public const string ize2Instakill = "ize2_instakill";
    public const string ize2Dispensers = "ize2_dispensers";
    public const string ize2Spikes = "ize2_spikes";
    public const string ize2Fire = "ize2_fire";
    public const string ize2Spectral = "ize2_spectral";
    public const string ize2Gunpowder = "ize2_gunpowder";
    public const string iZombieDebug = "i_zombie_debug";
}
