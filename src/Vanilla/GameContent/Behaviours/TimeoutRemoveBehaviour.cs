/*
 * Runs down the time set by TimeoutBehaviour.Init; a time of 3 removes the entity on its third
 * update.
 */
namespace Lumo.Vanilla.GameContent.Behaviours;

/// <summary>Is gone when its time is over.</summary>
[AutoEntityBehaviourDefinition("timeout_remove")]
public class TimeoutRemoveBehaviour(string nsp, string name) : TimeoutBehaviour(nsp, name)
{
    public override void Update(Entity entity)
    {
        base.Update(entity);
        if (entity.RunTimeout())
            entity.Remove();
    }
}
