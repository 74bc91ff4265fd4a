/*
 * Holds the bare names of the cell kinds as constants, without the namespace that VanillaGridID
 * adds to them.
 */
namespace Lumo.Vanilla.Identifiers;

public static class VanillaGridNames
{
    public const string grass = "grass";
    public const string water = "water";
    public const string wood = "wood";
    public const string woodSlope = "wood_slope";
    public const string stone = "stone";
    public const string stoneSlab = "stone_slab";
    public const string air = "air";
}
