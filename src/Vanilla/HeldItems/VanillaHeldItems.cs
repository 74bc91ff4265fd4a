using static Lumo.Vanilla.Identifiers.VanillaHeldItemBehaviourID;

namespace Lumo.Vanilla.HeldItems;

/// <summary>A held item made of behaviours, which are asked in their order.</summary>
public abstract class VanillaHeldItemDefinition : HeldItemDefinition
{
    protected VanillaHeldItemDefinition(string nsp, string name, bool exclusive, params NamespaceID[] behaviours) : base(nsp, name)
    {
        Exclusive = exclusive;
        foreach (var behaviour in behaviours)
            AddBehaviour(behaviour);
    }
}

/// <summary>The empty hand.</summary>
[AutoHeldItemDefinition(LogicHeldItemNames.none)]
public class NoneHeldItemDefinition(string nsp, string name)
    : VanillaHeldItemDefinition(nsp, name, true, emptyHandEntity, putOutFire, pickup, triggerCart, selectBlueprint);

[AutoHeldItemDefinition(LogicHeldItemNames.blueprint)]
public class ClassicBlueprintHeldItemDefinition(string nsp, string name)
    : VanillaHeldItemDefinition(nsp, name, true, rightMouseCancel, pickup, triggerCart, selectBlueprint, classicBlueprint);

[AutoHeldItemDefinition(LogicHeldItemNames.conveyor)]
public class ConveyorBlueprintHeldItemDefinition(string nsp, string name)
    : VanillaHeldItemDefinition(nsp, name, true, rightMouseCancel, pickup, triggerCart, selectBlueprint, conveyorBlueprint);

[AutoHeldItemDefinition(VanillaHeldItemNames.blueprintPickup)]
public class BlueprintPickupHeldItemDefinition(string nsp, string name)
    : VanillaHeldItemDefinition(nsp, name, true, rightMouseCancel, pickup, triggerCart, blueprintPickup);

[AutoHeldItemDefinition(LogicHeldItemNames.pickaxe)]
public class PickaxeHeldItemDefinition(string nsp, string name)
    : VanillaHeldItemDefinition(nsp, name, true, rightMouseCancel, pickup, triggerCart, selectBlueprint, digEnemy, pickaxe);

[AutoHeldItemDefinition(LogicHeldItemNames.starshard)]
public class StarshardHeldItemDefinition(string nsp, string name)
    : VanillaHeldItemDefinition(nsp, name, true, rightMouseCancel, pickup, triggerCart, selectBlueprint, starshard);

[AutoHeldItemDefinition(LogicHeldItemNames.trigger)]
public class TriggerHeldItemDefinition(string nsp, string name)
    : VanillaHeldItemDefinition(nsp, name, true, rightMouseCancel, pickup, triggerCart, selectBlueprint, trigger);

[AutoHeldItemDefinition(LogicHeldItemNames.sword)]
public class SwordHeldItemDefinition(string nsp, string name)
    : VanillaHeldItemDefinition(nsp, name, false, emptyHandEntity, putOutFire, pickup, triggerCart, selectBlueprint, sword);

[AutoHeldItemDefinition(VanillaHeldItemNames.combat)]
public class CombatHeldItemDefinition(string nsp, string name)
    : VanillaHeldItemDefinition(nsp, name, true, rightMouseCancel, pickup, triggerCart, selectBlueprint, combat);

[AutoHeldItemDefinition(VanillaHeldItemNames.breakoutBoard)]
public class BreakoutBoardHeldItemDefinition(string nsp, string name)
    : VanillaHeldItemDefinition(nsp, name, false, pickup, triggerCart, selectBlueprint, breakoutBoard);

[AutoHeldItemDefinition(VanillaHeldItemNames.brickCannon)]
public class BrickCannonHeldItemDefinition(string nsp, string name) : VanillaHeldItemDefinition(nsp, name, true, brickCannon, rightMouseCancel);

[AutoHeldItemDefinition(VanillaHeldItemNames.forcePad)]
public class ForcePadHeldItemDefinition(string nsp, string name) : VanillaHeldItemDefinition(nsp, name, true, forcePad);

[AutoHeldItemDefinition(VanillaHeldItemNames.skywardBeacon)]
public class SkywardBeaconHeldItemDefinition(string nsp, string name)
    : VanillaHeldItemDefinition(nsp, name, true, skywardBeacon, rightMouseCancel);
