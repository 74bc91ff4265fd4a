using static Lumo.Vanilla.Identifiers.VanillaHeldItemBehaviourID;

namespace Lumo.Vanilla.HeldItems;

[AutoHeldItemDefinition(LogicHeldItemNames.pickaxe)]
public class PickaxeHeldItemDefinition(string nsp, string name)
    : VanillaHeldItemDefinition(nsp, name, true, rightMouseCancel, pickup, triggerCart, selectBlueprint, digEnemy, pickaxe);
