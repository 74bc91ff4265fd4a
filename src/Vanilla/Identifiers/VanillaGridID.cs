/*
 * Gives the kinds of cells their IDs by passing the constants of VanillaGridNames through Get, so
 * the text is changed there and not here; woodSlope, for instance, ends in "wood_slope".
 */
namespace Lumo.Vanilla.Identifiers;

/// <summary>The kinds of cells.</summary>
public static class VanillaGridID
{
    public static readonly NamespaceID grass = Get(VanillaGridNames.grass);
    public static readonly NamespaceID water = Get(VanillaGridNames.water);
    public static readonly NamespaceID wood = Get(VanillaGridNames.wood);
    public static readonly NamespaceID woodSlope = Get(VanillaGridNames.woodSlope);
    public static readonly NamespaceID stone = Get(VanillaGridNames.stone);
    public static readonly NamespaceID stoneSlab = Get(VanillaGridNames.stoneSlab);

    public static NamespaceID Get(string name) => new(Global.BuiltinNamespace, name);
}
