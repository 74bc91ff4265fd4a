/*
 * Removes the entity on the first update that finds no living parent, without any time of grace.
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
