namespace Lumo.Vanilla.GameContent.Carts;

[AutoEntityBehaviourDefinition(VanillaCartNames.pumpkinCarriage)]
public class PumpkinCarriage(string nsp, string name) : CartBehaviour(nsp, name);
