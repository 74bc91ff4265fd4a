/*
 * Passes the gas's scaled size and remaining timeout to its model each tick, so the visuals follow
 * both.
 */
namespace Lumo.Vanilla.GameContent.Effects;

[AutoEntityBehaviourDefinition(VanillaEffectNames.burningGas)]
public class BurningGas(string nsp, string name) : EffectBehaviour(nsp, name)
{
    public override void Update(Entity entity)
    {
        base.Update(entity);
        entity.SetModelProperty("Size", entity.GetScaledSize());
        entity.SetModelProperty("Timeout", entity.Timeout);
    }
}
