/*
 * Gives the carts ready-made IDs, so that callers need not spell out a namespace and a string. The
 * text comes from VanillaCartNames, and Get joins it to Global.BuiltinNamespace while the static
 * fields are initialised, before the first of them is read.
 */
namespace Lumo.Vanilla.Identifiers;

/// <summary>The carts that guard the lanes.</summary>
public static class VanillaCartID
{
    public static readonly NamespaceID minecart = Get(VanillaCartNames.minecart);
    public static readonly NamespaceID pumpkinCarriage = Get(VanillaCartNames.pumpkinCarriage);
    public static readonly NamespaceID nyanCat = Get(VanillaCartNames.nyanCat);
    public static readonly NamespaceID bowlChariot = Get(VanillaCartNames.bowlChariot);
    public static readonly NamespaceID ballista = Get(VanillaCartNames.ballista);
    public static readonly NamespaceID unzanFist = Get(VanillaCartNames.unzanFist);
    public static readonly NamespaceID corpseCart = Get(VanillaCartNames.corpseCart);

    public static NamespaceID Get(string name) => new(Global.BuiltinNamespace, name);
}
