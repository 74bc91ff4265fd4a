using static Lumo.Vanilla.Identifiers.VanillaHeldItemBehaviourID;

namespace Lumo.Vanilla.HeldItems;

[AutoHeldItemDefinition(VanillaHeldItemNames.forcePad)]
public class ForcePadHeldItemDefinition(string nsp, string name) : VanillaHeldItemDefinition(nsp, name, true, forcePad);
