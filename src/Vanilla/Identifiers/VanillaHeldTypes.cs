/*
 * Gives the held items their IDs by joining the constants of VanillaHeldItemNames to the built-in
 * namespace. The matching fields of VanillaHeldItemBehaviourID are built from equal text, so take
 * care to pass the field from the class that the receiver expects.
 */
namespace Lumo.Vanilla.Identifiers;

/// <summary>The held items of the base content.</summary>
public static class VanillaHeldTypes
{
    public static readonly NamespaceID forcePad = Get(VanillaHeldItemNames.forcePad);
    public static readonly NamespaceID skywardBeacon = Get(VanillaHeldItemNames.skywardBeacon);
    public static readonly NamespaceID brickCannon = Get(VanillaHeldItemNames.brickCannon);
    public static readonly NamespaceID breakoutBoard = Get(VanillaHeldItemNames.breakoutBoard);
    public static readonly NamespaceID blueprintPickup = Get(VanillaHeldItemNames.blueprintPickup);
    public static readonly NamespaceID combat = Get(VanillaHeldItemNames.combat);

    public static NamespaceID Get(string name) => new(Global.BuiltinNamespace, name);
}
