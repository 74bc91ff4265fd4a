namespace Lumo.Vanilla.GameContent.Contraptions;

/// <summary>Only what a contraption does when it is triggered.</summary>
public abstract class ContraptionTriggerBehaviour(string nsp, string name) : EntityBehaviourDefinition(nsp, name), ITriggerableContraption
{
    public virtual bool CanTrigger(Entity entity) => ContraptionRules.CanTrigger(entity);
    public virtual void Trigger(Entity entity) { }
}
