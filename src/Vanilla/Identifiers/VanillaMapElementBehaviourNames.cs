/*
 * Names map element behaviours as constants, which attributes can take as arguments.
 */
namespace Lumo.Vanilla.Identifiers;

public static class VanillaMapElementBehaviourNames
{
    public const string pin = "pin";
    public const string dreamKey = "dream_key";
    public const string nightmareBox = "nightmare_box";
}
