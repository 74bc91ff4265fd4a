/*
 * Kills the entity on an update that finds it on the ground but not on water; in the air it lives
 * on.
 */
namespace Lumo.Vanilla.GameContent.Behaviours;

[AutoEntityBehaviourDefinition("destroy_outside_water")]
public class DestroyOutsideWaterBehaviour(string nsp, string name) : EntityBehaviourDefinition(nsp, name)
{
    public override void Update(Entity entity)
    {
        base.Update(entity);
        if (entity.IsOnGround && !entity.IsOnWater())
            entity.Die();
    }
}
