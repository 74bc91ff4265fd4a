namespace Lumo.Vanilla.GameContent.Enemies;

[AutoEntityBehaviourDefinition(VanillaEnemyNames.megaMutantZombie)]
public class MegaMutantZombie(string nsp, string name) : MutantZombieBase(nsp, name);
