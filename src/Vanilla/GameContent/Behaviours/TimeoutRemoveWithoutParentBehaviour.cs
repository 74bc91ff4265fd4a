/*
 * Refills the time on each update with a living parent, so the countdown starts from the full time
 * whenever the parent is lost.
 */
namespace Lumo.Vanilla.GameContent.Behaviours;

/// <summary>Its time runs only once its parent is gone.</summary>
[AutoEntityBehaviourDefinition("timeout_remove_without_parent")]
public class TimeoutRemoveWithoutParentBehaviour(string nsp, string name) : TimeoutBehaviour(nsp, name)
{
    public override void Update(Entity entity)
    {
        base.Update(entity);
        if (entity.HasLivingParent())
            entity.Timeout = entity.GetMaxTimeout();
        else if (entity.RunTimeout())
            entity.Remove();
    }
}
