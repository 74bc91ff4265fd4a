/*
 * Holds the bare cart names as compile-time constants, from which VanillaCartID builds its IDs;
 * pumpkinCarriage, for example, stands for "pumpkin_carriage".
 */
namespace Lumo.Vanilla.Identifiers;

public static class VanillaCartNames
{
    public const string minecart = "minecart";
    public const string pumpkinCarriage = "pumpkin_carriage";
    public const string nyanCat = "nyan_cat";
    public const string bowlChariot = "bowl_chariot";
    public const string ballista = "ballista";
    public const string unzanFist = "unzan_fist";
    public const string corpseCart = "corpse_cart";
}
