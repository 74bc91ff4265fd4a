/*
 * Leaves everything to SizedEffect, which reports its size to the model.
 */
namespace Lumo.Vanilla.GameContent.Effects;

[AutoEntityBehaviourDefinition(VanillaEffectNames.smoke)]
public class Smoke(string nsp, string name) : SizedEffect(nsp, name);
