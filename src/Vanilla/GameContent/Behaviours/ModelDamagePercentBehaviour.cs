/*
 * Calls SetModelDamagePercent on each update, so that the model keeps up with the entity's damage.
 */
namespace Lumo.Vanilla.GameContent.Behaviours;

[AutoEntityBehaviourDefinition("model_damage_percent")]
public class ModelDamagePercentBehaviour(string nsp, string name) : EntityBehaviourDefinition(nsp, name)
{
    public override void Update(Entity entity)
    {
        base.Update(entity);
        entity.SetModelDamagePercent();
    }
}
