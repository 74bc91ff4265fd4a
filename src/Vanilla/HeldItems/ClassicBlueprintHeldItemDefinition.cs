using static Lumo.Vanilla.Identifiers.VanillaHeldItemBehaviourID;

namespace Lumo.Vanilla.HeldItems;

[AutoHeldItemDefinition(LogicHeldItemNames.blueprint)]
public class ClassicBlueprintHeldItemDefinition(string nsp, string name)
    : VanillaHeldItemDefinition(nsp, name, true, rightMouseCancel, pickup, triggerCart, selectBlueprint, classicBlueprint);
