using static Lumo.Vanilla.Identifiers.VanillaHeldItemBehaviourID;

namespace Lumo.Vanilla.HeldItems;

[AutoHeldItemDefinition(LogicHeldItemNames.trigger)]
public class TriggerHeldItemDefinition(string nsp, string name)
    : VanillaHeldItemDefinition(nsp, name, true, rightMouseCancel, pickup, triggerCart, selectBlueprint, trigger);
