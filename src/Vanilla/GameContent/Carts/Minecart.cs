namespace Lumo.Vanilla.GameContent.Carts;

[AutoEntityBehaviourDefinition(VanillaCartNames.minecart)]
public class Minecart(string nsp, string name) : CartBehaviour(nsp, name);
