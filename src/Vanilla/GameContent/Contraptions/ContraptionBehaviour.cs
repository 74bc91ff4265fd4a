namespace Lumo.Vanilla.GameContent.Contraptions;

/// <summary>What a contraption does by itself, when it is triggered and when it is evoked.</summary>
public abstract class ContraptionBehaviour(string nsp, string name)
    : AIEntityBehaviour(nsp, name), IContraptionEvokeBehaviour, ITriggerableContraption
{
    public virtual bool CanEvoke(Entity entity) => ContraptionRules.CanEvoke(entity);
    public virtual void Evoke(Entity entity) => OnEvoke(entity);
    public virtual bool CanTrigger(Entity entity) => ContraptionRules.CanTrigger(entity);
    public virtual void Trigger(Entity entity) => OnTrigger(entity);

    protected virtual void OnTrigger(Entity entity) { }
    /// <summary>An evocation that lasts marks the contraption as evoked and clears the mark itself.</summary>
    protected virtual void OnEvoke(Entity entity) { }
}
