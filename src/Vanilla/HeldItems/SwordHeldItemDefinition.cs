using static Lumo.Vanilla.Identifiers.VanillaHeldItemBehaviourID;

namespace Lumo.Vanilla.HeldItems;

[AutoHeldItemDefinition(LogicHeldItemNames.sword)]
public class SwordHeldItemDefinition(string nsp, string name)
    : VanillaHeldItemDefinition(nsp, name, false, emptyHandEntity, putOutFire, pickup, triggerCart, selectBlueprint, sword);
