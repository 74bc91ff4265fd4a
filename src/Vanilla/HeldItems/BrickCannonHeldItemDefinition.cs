using static Lumo.Vanilla.Identifiers.VanillaHeldItemBehaviourID;

namespace Lumo.Vanilla.HeldItems;

[AutoHeldItemDefinition(VanillaHeldItemNames.brickCannon)]
public class BrickCannonHeldItemDefinition(string nsp, string name) : VanillaHeldItemDefinition(nsp, name, true, brickCannon, rightMouseCancel);
