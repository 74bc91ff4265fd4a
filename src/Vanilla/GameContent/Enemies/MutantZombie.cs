namespace Lumo.Vanilla.GameContent.Enemies;

[AutoEntityBehaviourDefinition(VanillaEnemyNames.mutantZombie)]
public class MutantZombie(string nsp, string name) : MutantZombieBase(nsp, name);
