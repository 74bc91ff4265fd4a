using static Lumo.Vanilla.Identifiers.VanillaHeldItemBehaviourID;

namespace Lumo.Vanilla.HeldItems;

[AutoHeldItemDefinition(VanillaHeldItemNames.combat)]
public class CombatHeldItemDefinition(string nsp, string name)
    : VanillaHeldItemDefinition(nsp, name, true, rightMouseCancel, pickup, triggerCart, selectBlueprint, combat);
