/*
 * Holds the shell names as constants, from which VanillaShellID builds its identifiers. Changing a
 * string changes the identifier too, so whatever refers to the shell by its text must change with
 * it.
 */
namespace Lumo.Vanilla.Identifiers;

public static class VanillaShellNames
{
    public const string normal = "normal";
    public const string leather = "leather";
    public const string flesh = "flesh";
    public const string bone = "bone";
    public const string stone = "stone";
    public const string grass = "grass";
    public const string metal = "metal";
    public const string wood = "wood";
    public const string nether = "nether";
    public const string diamond = "diamond";
    public const string sand = "sand";
    public const string netherrack = "netherrack";
    public const string cloud = "cloud";
    public const string lightning = "lightning";
    public const string shadow = "shadow";
}
