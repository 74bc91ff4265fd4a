/*
 * Holds the bare names of the held items; VanillaHeldTypes reads these, while the behaviours have
 * constants of their own.
 */
namespace Lumo.Vanilla.Identifiers;

public static class VanillaHeldItemNames
{
    public const string forcePad = "force_pad";
    public const string skywardBeacon = "skyward_beacon";
    public const string brickCannon = "brick_cannon";
    public const string breakoutBoard = "breakout_board";
    public const string blueprintPickup = "blueprint_pickup";
    public const string combat = "combat";
}
