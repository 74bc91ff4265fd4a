/*
 * Adds nothing to BouncingProp but a definition name of its own.
 */
namespace Lumo.Vanilla.GameContent.Effects;

[AutoEntityBehaviourDefinition(VanillaEffectNames.mutantZombieWeapon)]
public class MutantZombieWeapon(string nsp, string name) : BouncingProp(nsp, name);
