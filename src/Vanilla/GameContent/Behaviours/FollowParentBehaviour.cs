/*
 * Copies a living parent's position and velocity on each update; without such a parent the
 * entity's own values are left alone.
 */
namespace Lumo.Vanilla.GameContent.Behaviours;

[AutoEntityBehaviourDefinition("follow_parent")]
public class FollowParentBehaviour(string nsp, string name) : EntityBehaviourDefinition(nsp, name)
{
    public override void Update(Entity entity)
    {
        base.Update(entity);
        if (!entity.HasLivingParent())
            return;
        entity.Position = entity.Parent!.Position;
        entity.Velocity = entity.Parent.Velocity;
    }
}
