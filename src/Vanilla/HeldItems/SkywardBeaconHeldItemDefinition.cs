using static Lumo.Vanilla.Identifiers.VanillaHeldItemBehaviourID;

namespace Lumo.Vanilla.HeldItems;

[AutoHeldItemDefinition(VanillaHeldItemNames.skywardBeacon)]
public class SkywardBeaconHeldItemDefinition(string nsp, string name)
    : VanillaHeldItemDefinition(nsp, name, true, skywardBeacon, rightMouseCancel);
