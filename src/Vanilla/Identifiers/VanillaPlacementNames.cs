/*
 * Holds the placement names as constants, the one place where their spelling is set;
 * VanillaPlacementID builds its identifiers from them.
 */
namespace Lumo.Vanilla.Identifiers;

public static class VanillaPlacementNames
{
    public const string any = "any";
    public const string normal = "normal";
    public const string buried = "buried";
    public const string aquatic = "aquatic";
    public const string pad = "pad";
    /// <summary>
    /// Strings are in lower case with underscores between words, so dreamSilk becomes "dream_silk".
    /// </summary>
    public const string dreamSilk = "dream_silk";
    public const string devourer = "devourer";
    public const string suspension = "suspension";
    public const string upgrade = "upgrade";
    public const string forcePad = "force_pad";
    public const string brickCannon = "brick_cannon";
    public const string drivenser = "drivenser";
    public const string enemy = "enemy";
    public const string coolingCell = "cooling_cell";
}
