namespace Lumo.Vanilla.Entities;

/// <summary>A behaviour that takes decisions. They stop while the entity is frozen; its logic goes on.</summary>
public abstract class AIEntityBehaviour(string nsp, string name) : EntityBehaviourDefinition(nsp, name)
{
    public override void Update(Entity entity)
    {
        base.Update(entity);
        if (!entity.IsAIFrozen())
            UpdateAI(entity);
        UpdateLogic(entity);
    }

    /// <summary>Each tick, whether the entity can decide or not.</summary>
    protected virtual void UpdateLogic(Entity entity) { }
    /// <summary>Each tick in which the entity can decide.</summary>
    protected virtual void UpdateAI(Entity entity) { }
}
