/*
 * Holds the bare names of the held item behaviours, which VanillaHeldItemBehaviourID turns into
 * IDs. Some of them repeat the text in VanillaHeldItemNames, but they are separate constants:
 * changing "brick_cannon" here leaves the held item's name as it was, and the other way round, so
 * decide for each whether both must change.
 */
namespace Lumo.Vanilla.Identifiers;

public static class VanillaHeldItemBehaviourNames
{
    public const string pickaxe = "pickaxe";
    public const string starshard = "starshard";
    public const string trigger = "trigger";
    public const string sword = "sword";
    public const string forcePad = "force_pad";
    public const string skywardBeacon = "skyward_beacon";
    public const string brickCannon = "brick_cannon";
    public const string breakoutBoard = "breakout_board";
    public const string blueprintPickup = "blueprint_pickup";
    public const string classicBlueprint = "classic_blueprint";
    public const string conveyorBlueprint = "conveyor_blueprint";
    public const string combat = "combat";
    public const string rightMouseCancel = "right_mouse_cancel";
    public const string triggerCart = "triggerCart";
    public const string pickup = "pickup";
    public const string selectBlueprint = "select_blueprint";
    public const string putOutFire = "put_out_fire";
    public const string emptyHandEntity = "empty_hand_entity";
    public const string digEnemy = "dig_enemy";
}
