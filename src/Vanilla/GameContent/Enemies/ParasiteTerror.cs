namespace Lumo.Vanilla.GameContent.Enemies;

[AutoEntityBehaviourDefinition(VanillaEnemyNames.parasiteTerror)]
public class ParasiteTerror(string nsp, string name) : AIEntityBehaviour(nsp, name);
