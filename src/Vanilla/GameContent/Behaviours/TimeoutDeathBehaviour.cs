/*
 * Runs down the time set by TimeoutBehaviour.Init, then kills the entity, naming itself as the
 * source.
 */
namespace Lumo.Vanilla.GameContent.Behaviours;

/// <summary>Dies when its time is over.</summary>
[AutoEntityBehaviourDefinition("timeout_death")]
public class TimeoutDeathBehaviour(string nsp, string name) : TimeoutBehaviour(nsp, name)
{
    public override void Update(Entity entity)
    {
        base.Update(entity);
        if (entity.RunTimeout())
            entity.Die(entity);
    }
}
