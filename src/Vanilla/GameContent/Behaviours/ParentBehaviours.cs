/*
 * Three behaviours that ask HasLivingParent on each update and differ in their answer to a lost
 * parent: remove the entity, stop its particles, or cease to copy the parent's movement.
 */
namespace Lumo.Vanilla.GameContent.Behaviours;

[AutoEntityBehaviourDefinition("remove_without_parent")]
public class RemoveWithoutParentBehaviour(string nsp, string name) : EntityBehaviourDefinition(nsp, name)
{
    public override void Update(Entity entity)
    {
        base.Update(entity);
        if (!entity.HasLivingParent())
            entity.Remove();
    }
}

[AutoEntityBehaviourDefinition("stop_particles_without_parent")]
public class StopParticlesWithoutParentBehaviour(string nsp, string name) : EntityBehaviourDefinition(nsp, name)
{
    public override void Update(Entity entity)
    {
        base.Update(entity);
        // Both outcomes are written, so particles run again if a living parent is found later.
        entity.SetModelProperty("ParticleStopped", !entity.HasLivingParent());
    }
}

[AutoEntityBehaviourDefinition("follow_parent")]
public class FollowParentBehaviour(string nsp, string name) : EntityBehaviourDefinition(nsp, name)
{
    public override void Update(Entity entity)
    {
        base.Update(entity);
        if (!entity.HasLivingParent())
            return;
        entity.Position = entity.Parent!.Position;
        // Copied too, so the last speed remains when the parent is gone.
        entity.Velocity = entity.Parent.Velocity;
    }
}
