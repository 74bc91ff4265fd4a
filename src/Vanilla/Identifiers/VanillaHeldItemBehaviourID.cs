/*
 * Identifies what a held item does, as opposed to VanillaHeldTypes, which identifies the held item
 * itself. Both classes build IDs in the same namespace, and six names occur in both, among them
 * "force_pad" and "combat". For those, the two IDs are made of the same parts, so an ID alone does
 * not tell which kind is meant; the place that uses it must know.
 */
namespace Lumo.Vanilla.Identifiers;

/// <summary>What held items do.</summary>
public static class VanillaHeldItemBehaviourID
{
    public static readonly NamespaceID pickaxe = Get(VanillaHeldItemBehaviourNames.pickaxe);
    public static readonly NamespaceID starshard = Get(VanillaHeldItemBehaviourNames.starshard);
    public static readonly NamespaceID trigger = Get(VanillaHeldItemBehaviourNames.trigger);
    public static readonly NamespaceID sword = Get(VanillaHeldItemBehaviourNames.sword);
    public static readonly NamespaceID forcePad = Get(VanillaHeldItemBehaviourNames.forcePad);
    public static readonly NamespaceID skywardBeacon = Get(VanillaHeldItemBehaviourNames.skywardBeacon);
    public static readonly NamespaceID brickCannon = Get(VanillaHeldItemBehaviourNames.brickCannon);
    public static readonly NamespaceID breakoutBoard = Get(VanillaHeldItemBehaviourNames.breakoutBoard);
    public static readonly NamespaceID blueprintPickup = Get(VanillaHeldItemBehaviourNames.blueprintPickup);
    public static readonly NamespaceID classicBlueprint = Get(VanillaHeldItemBehaviourNames.classicBlueprint);
    public static readonly NamespaceID conveyorBlueprint = Get(VanillaHeldItemBehaviourNames.conveyorBlueprint);
    public static readonly NamespaceID combat = Get(VanillaHeldItemBehaviourNames.combat);
    public static readonly NamespaceID rightMouseCancel = Get(VanillaHeldItemBehaviourNames.rightMouseCancel);
    public static readonly NamespaceID triggerCart = Get(VanillaHeldItemBehaviourNames.triggerCart);
    public static readonly NamespaceID pickup = Get(VanillaHeldItemBehaviourNames.pickup);
    public static readonly NamespaceID selectBlueprint = Get(VanillaHeldItemBehaviourNames.selectBlueprint);
    public static readonly NamespaceID putOutFire = Get(VanillaHeldItemBehaviourNames.putOutFire);
    public static readonly NamespaceID emptyHandEntity = Get(VanillaHeldItemBehaviourNames.emptyHandEntity);
    public static readonly NamespaceID digEnemy = Get(VanillaHeldItemBehaviourNames.digEnemy);

    /// <summary>
    /// Takes the bare text, such as "force_pad", and not the field name forcePad. The namespace is
    /// added here, so a string that already contains one would end up with it inside the name part.
    /// </summary>
    public static NamespaceID Get(string name) => new(Global.BuiltinNamespace, name);
}
