/*
 * Supplies the path strings that VanillaBossID makes into boss ids.
 */
namespace Lumo.Vanilla.Identifiers;

public static class VanillaBossNames
{
    public const string frankenstein = "frankenstein";
    public const string slenderman = "slenderman";
    /// <summary>
    /// Counts as one word in both the field and the value, so the path has no underscore.
    /// </summary>
    public const string nightmareaper = "nightmareaper";
    public const string daziz = "daziz";
    public const string wither = "wither";
    public const string theGiant = "the_giant";
    public const string theGiantSnakeTail = "the_giant_snake_tail";
    public const string redDragon = "red_dragon";
    public const string lockedChest = "locked_chest";
    public const string pinkWither = "pink_wither";
}
