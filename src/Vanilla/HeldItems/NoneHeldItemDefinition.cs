using static Lumo.Vanilla.Identifiers.VanillaHeldItemBehaviourID;

namespace Lumo.Vanilla.HeldItems;

/// <summary>The empty hand.</summary>
[AutoHeldItemDefinition(LogicHeldItemNames.none)]
public class NoneHeldItemDefinition(string nsp, string name)
    : VanillaHeldItemDefinition(nsp, name, true, emptyHandEntity, putOutFire, pickup, triggerCart, selectBlueprint);
