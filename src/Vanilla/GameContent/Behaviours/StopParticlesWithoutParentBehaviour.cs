/*
 * Sets ParticleStopped on each update: true without a living parent, false again once there is
 * one.
 */
namespace Lumo.Vanilla.GameContent.Behaviours;

[AutoEntityBehaviourDefinition("stop_particles_without_parent")]
public class StopParticlesWithoutParentBehaviour(string nsp, string name) : EntityBehaviourDefinition(nsp, name)
{
    public override void Update(Entity entity)
    {
        base.Update(entity);
        entity.SetModelProperty("ParticleStopped", !entity.HasLivingParent());
    }
}
