namespace Lumo.Vanilla.GameContent.Behaviours;

/// <summary>Gives an entity the time that its definition names.</summary>
public abstract class TimeoutBehaviour(string nsp, string name) : EntityBehaviourDefinition(nsp, name)
{
    public override void Init(Entity entity)
    {
        base.Init(entity);
        entity.Timeout = entity.GetMaxTimeout();
    }
}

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
