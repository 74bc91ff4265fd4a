/*
 * Adds nothing of its own to AIEntityBehaviour but the spider's name.
 */
namespace Lumo.Vanilla.GameContent.Enemies;

[AutoEntityBehaviourDefinition(VanillaEnemyNames.caveSpider)]
public class CaveSpider(string nsp, string name) : AIEntityBehaviour(nsp, name);
