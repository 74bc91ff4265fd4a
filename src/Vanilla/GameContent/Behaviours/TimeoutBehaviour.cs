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
