using static Lumo.Vanilla.Identifiers.VanillaHeldItemBehaviourID;

namespace Lumo.Vanilla.HeldItems;

[AutoHeldItemDefinition(VanillaHeldItemNames.breakoutBoard)]
public class BreakoutBoardHeldItemDefinition(string nsp, string name)
    : VanillaHeldItemDefinition(nsp, name, false, pickup, triggerCart, selectBlueprint, breakoutBoard);
